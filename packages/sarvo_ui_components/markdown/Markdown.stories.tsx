/*
 * Shows one article in Storybook that goes through headings, marks, links, a nested list, a quote,
 * a table, a rule and a second script.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Markdown } from './Markdown.tsx';

const meta = { title: 'Screens/Markdown' } satisfies Meta;
export default meta;

/**
 * The backticks around `OTP` are escaped, since a bare one would end the template literal.
 */
const data = `# Vay tiền mặt
Lãi suất từ **1,35 % mỗi tháng**, duyệt trong *5 phút*.
Xem [điều khoản và điều kiện](https://tarvel.test/terms).

## Cần chuẩn bị
1. Căn cước công dân còn hạn
2. Số điện thoại
   - đang dùng
   - ~~trả trước~~
3. Một bức ảnh của bạn

### Lưu ý
> Không chia sẻ mã \`OTP\` cho bất kỳ ai, kể cả nhân viên.

| Kỳ hạn | Trả mỗi tháng |
|---|---|
| 6 tháng | 2.150.000 ₫ |
| 12 tháng | 1.130.000 ₫ |

---
#### हिन्दी
ऋण की किस्त हर महीने की **पाँच तारीख़** को देय है।`;

export const Article: StoryObj = {
  render: () => <Markdown data={data} selectable onTapLink={(text, target) => alert(`${text}: ${target}`)} />,
};
