/** The lender's own notice, as the law wants it: in Vietnamese, whatever the app's language. */
export const consentNotice = `
<p>Kính gửi Quý khách hàng,</p>
<p>Tarvel trân trọng thông báo Chính sách bảo vệ dữ liệu và quyền riêng tư đã được cập nhật, có hiệu lực từ ngày 01/07/2023, theo Nghị định số 13/2023/NĐ-CP của Chính phủ về bảo vệ dữ liệu cá nhân. Xin Quý khách đọc kỹ các nội dung chính dưới đây trước khi tiếp tục.</p>
<ol>
<li><p class="ol-bold">Loại dữ liệu và mục đích xử lý</p>
<p>Tarvel xử lý dữ liệu cá nhân cơ bản và dữ liệu cá nhân nhạy cảm mà Quý khách cung cấp, hoặc phát sinh khi Quý khách dùng sản phẩm và ứng dụng, để xác minh danh tính, thẩm định và chấm điểm tín dụng, ký kết và thực hiện hợp đồng, chăm sóc khách hàng, phòng chống gian lận và tuân thủ pháp luật.</p>
<p>Khi Quý khách đồng ý, ứng dụng có thể thu thập từ thiết bị: thông tin về thiết bị và hệ điều hành, vị trí gần đúng, thông tin về sự kiện trong lịch và về tệp âm thanh. Hệ thống của thiết bị hỏi ý kiến Quý khách trước khi cho phép từng quyền; Quý khách có thể từ chối.</p>
<p>Trong thông báo này:</p>
<ol>
<li>Dữ liệu cá nhân nhạy cảm là dữ liệu gắn liền với quyền riêng tư mà khi bị xâm phạm sẽ ảnh hưởng trực tiếp tới quyền và lợi ích hợp pháp của cá nhân, như thông tin tín dụng, dữ liệu sinh trắc học và dữ liệu về vị trí.</li>
<li>Xử lý dữ liệu cá nhân là một hoặc nhiều hoạt động tác động tới dữ liệu, như thu thập, ghi, phân tích, lưu trữ, chỉnh sửa, kết hợp, truy cập, mã hóa, chia sẻ, chuyển giao, xóa và hủy dữ liệu.</li>
</ol></li>
<li><p class="ol-bold">Xử lý dữ liệu bởi các bên liên quan</p>
<p>Trong phạm vi các mục đích nêu trên, Tarvel có thể chia sẻ dữ liệu với công ty trong cùng tập đoàn, đối tác cung cấp dịch vụ, tổ chức thông tin tín dụng, tổ chức bảo hiểm, đơn vị chấm điểm tín dụng và cơ quan nhà nước có thẩm quyền. Các bên này phải bảo vệ dữ liệu theo hợp đồng và theo pháp luật.</p></li>
<li><p class="ol-bold">Xử lý dữ liệu tự động</p>
<p>Tarvel có thể dùng hệ thống tự động để phân tích dữ liệu, đánh giá khả năng trả nợ và đề xuất sản phẩm phù hợp. Kết quả có thể ảnh hưởng tới việc chấp thuận và điều kiện của khoản vay.</p></li>
<li><p class="ol-bold">Chuyển dữ liệu ra nước ngoài</p>
<p>Dữ liệu có thể được lưu trữ hoặc xử lý tại máy chủ đặt ngoài lãnh thổ Việt Nam. Khi đó, Tarvel lập hồ sơ đánh giá tác động và áp dụng các biện pháp bảo vệ theo quy định.</p></li>
<li><p class="ol-bold">Thông báo xử lý dữ liệu</p>
<p>Thông báo này được thực hiện một lần trước khi Tarvel xử lý dữ liệu.</p>
<ul class="ul-style">
<li>Thời gian xử lý: từ khi Quý khách đồng ý cho tới khi hoàn thành các mục đích nêu trên, hoặc hết thời hạn lưu trữ mà pháp luật quy định.</li>
<li>Cách thức xử lý: bằng phương tiện điện tử, tự động hoặc thủ công, với các biện pháp bảo mật phù hợp.</li>
<li>Khi nội dung thay đổi, Tarvel thông báo qua ứng dụng, trang thông tin điện tử hoặc kênh liên lạc mà Quý khách đã đăng ký.</li>
</ul></li>
<li><p class="ol-bold">Thông báo về sự đồng ý</p>
<p>Sự đồng ý của Quý khách là tự nguyện, được thể hiện rõ ràng bằng thao tác trên ứng dụng, và có hiệu lực cho tới khi Quý khách rút lại hoặc cơ quan có thẩm quyền yêu cầu khác đi. Việc rút lại không ảnh hưởng tới tính hợp pháp của việc xử lý trước đó.</p></li>
<li><p class="ol-bold">Quyền và nghĩa vụ của khách hàng</p>
<p>Quý khách có quyền được biết, đồng ý, truy cập, chỉnh sửa, rút lại sự đồng ý, xóa dữ liệu, hạn chế hoặc phản đối việc xử lý, yêu cầu cung cấp dữ liệu, khiếu nại, tố cáo, khởi kiện và yêu cầu bồi thường theo pháp luật. Quý khách có nghĩa vụ tự bảo vệ dữ liệu của mình, tôn trọng dữ liệu của người khác và cung cấp thông tin đầy đủ, chính xác.</p></li>
<li><p class="ol-bold">Quyền của Tarvel</p>
<p>Tarvel được xử lý dữ liệu theo các mục đích đã thông báo, được yêu cầu Quý khách cập nhật thông tin, và được xử lý dữ liệu không cần sự đồng ý trong những trường hợp mà pháp luật cho phép.</p></li>
<li><p class="ol-bold">Trách nhiệm của Tarvel</p>
<p>Tarvel áp dụng các biện pháp quản lý và kỹ thuật để bảo vệ dữ liệu, chỉ thu thập dữ liệu cần thiết, thực hiện yêu cầu hợp lệ của Quý khách đúng thời hạn, và thông báo vi phạm về bảo vệ dữ liệu theo quy định.</p></li>
<li><p class="ol-bold">Hậu quả, thiệt hại không mong muốn có thể xảy ra</p>
<p>Dù đã áp dụng các biện pháp bảo vệ, dữ liệu vẫn có thể bị lộ, mất hoặc bị truy cập trái phép do lỗi kỹ thuật, tấn công mạng hoặc do thiết bị của Quý khách không an toàn. Xin Quý khách giữ kín mật khẩu và mã xác thực, và báo ngay cho Tarvel khi có dấu hiệu bất thường.</p></li>
<li><p class="ol-bold">Sử dụng dữ liệu thống kê</p>
<p>Tarvel có thể dùng dữ liệu đã được khử nhận dạng để thống kê, nghiên cứu và cải thiện sản phẩm. Dữ liệu này không cho phép xác định một cá nhân cụ thể.</p></li>
</ol>
<p>Bằng việc <b class="red-text">đánh dấu vào ô xác nhận</b> và chọn <b class="red-text">“Đồng ý và tiếp tục”</b>, Quý khách đồng ý cho Tarvel xử lý dữ liệu cá nhân như trên và xác nhận đã được thông báo đầy đủ về việc xử lý này.</p>
`;
