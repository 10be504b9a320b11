/*
 * Lists the shop's vouchers by hand and derives from them what the routes serve. The literals in
 * groups carry no ids; categoryGroups adds them from positions, and vouchers then flattens the
 * tree to one entry per offer, each with its group's id and its merchant. That list is sorted by
 * the last digit of the id, and as sorting is stable, the first offers of all merchants come
 * before the second ones: "101", "111", "121", "201" and so on. Both lists are built once, when
 * the module loads.
 */
import type { VoucherDrawing } from './voucherPicture.ts';

/** In Vietnamese and English. */
type Texts = readonly [vietnamese: string, english: string];

/**
 * A merchant as written below, still without an id. Its places may be empty, as for the motorbike
 * rides, and the list of redemption places is then empty too.
 */
interface Merchant {
  readonly name: string;
  readonly drawing: VoucherDrawing;
  /** Where its vouchers can be used. */
  readonly places: readonly (readonly [name: string, address: string])[];
  /** What a voucher is for, what it costs, and what it is worth. */
  readonly offers: readonly (readonly [name: Texts, price: number, value: number])[];
}

/**
 * A category has a drawing of its own for its icon, apart from those of its merchants. The type
 * admits just the names that voucherPicture can draw, so a new name needs a drawing there first.
 */
interface Group {
  readonly name: Texts;
  readonly drawing: VoucherDrawing;
  readonly merchants: readonly Merchant[];
}

/** Vouchers for any purchase. */
const worth = (value: number, price: number) => {
  // Vietnamese grouping puts dots between thousands: 100000 becomes "100.000 ₫".
  const amount = `${value.toLocaleString('vi')} ₫`;
  // The parameters come as value, price, but an offer is a tuple of name, price, value, so the two
  // change places here. Without "as const" this would be inferred as an array and not fit the
  // tuple type.
  return [[`Voucher ${amount}`, `${amount} voucher`], price, value] as const;
};

/**
 * Positions matter: ids are counted from them, so inserting or moving an entry changes the ids of
 * those after it. A group has room for ten merchants, since an eleventh in the first group would
 * get 1 * 10 + 10 = 20, the id of the first merchant in the second. A merchant has room for nine
 * offers, since the sort below looks at one digit.
 */
const groups: readonly Group[] = [
  {
    name: ['Ăn uống', 'Food and drinks'],
    drawing: 'cup',
    merchants: [
      {
        name: 'Cà phê Góc Phố',
        drawing: 'cup',
        places: [
          ['Góc Phố Lê Lợi', '12 Lê Lợi, Phường Bến Nghé, Quận 1, TP. Hồ Chí Minh'],
          ['Góc Phố Hàng Bông', '48 Hàng Bông, Quận Hoàn Kiếm, Hà Nội'],
          ['Góc Phố Bạch Đằng', '105 Bạch Đằng, Quận Hải Châu, Đà Nẵng'],
        ],
        offers: [
          [['Cà phê sữa đá cỡ lớn', 'Large iced milk coffee'], 35_000, 45_000],
          [['Cà phê và bánh mì cho hai người', 'Coffee and bánh mì for two'], 99_000, 130_000],
          worth(100_000, 85_000),
        ],
      },
      {
        name: 'Quán Sen Vàng',
        drawing: 'bowl',
        places: [['Sen Vàng Nguyễn Huệ', '87 Nguyễn Huệ, Quận 1, TP. Hồ Chí Minh']],
        offers: [
          [['Bữa trưa bún bò', 'Beef noodle lunch'], 59_000, 75_000],
          [['Lẩu gia đình bốn người', 'Family hotpot for four'], 449_000, 600_000],
          worth(200_000, 180_000),
        ],
      },
      {
        name: 'Trà sữa Mây Tím',
        drawing: 'cup',
        places: [['Mây Tím Vạn Hạnh', '11 Sư Vạn Hạnh, Quận 10, TP. Hồ Chí Minh']],
        offers: [[['Hai ly trà sữa trân châu', 'Two bubble teas'], 69_000, 98_000], worth(50_000, 42_000)],
      },
    ],
  },
  {
    name: ['Mua sắm', 'Shopping'],
    drawing: 'bag',
    merchants: [
      {
        name: 'Siêu thị Bến Xanh',
        drawing: 'bag',
        places: [
          ['Bến Xanh Quận 7', '15 Nguyễn Thị Thập, Quận 7, TP. Hồ Chí Minh'],
          ['Bến Xanh Cầu Giấy', '222 Cầu Giấy, Quận Cầu Giấy, Hà Nội'],
        ],
        offers: [worth(100_000, 95_000), worth(200_000, 188_000), worth(500_000, 460_000)],
      },
      {
        name: 'Cửa hàng Lụa Việt',
        drawing: 'shirt',
        places: [['Lụa Việt Hội An', '31 Trần Phú, Hội An, Quảng Nam']],
        offers: [
          [['Khăn lụa thêu tay', 'Hand-stitched silk scarf'], 320_000, 450_000],
          worth(500_000, 425_000),
        ],
      },
      {
        name: 'Gia dụng Nhà Mình',
        drawing: 'bag',
        places: [['Nhà Mình Thủ Đức', '9 Võ Văn Ngân, TP. Thủ Đức, TP. Hồ Chí Minh']],
        offers: [worth(200_000, 176_000), worth(1_000_000, 850_000)],
      },
    ],
  },
  {
    name: ['Giải trí', 'Entertainment'],
    drawing: 'ticket',
    merchants: [
      {
        name: 'Rạp phim Đom Đóm',
        drawing: 'ticket',
        places: [
          ['Đom Đóm Hùng Vương', '126 Hùng Vương, Quận 5, TP. Hồ Chí Minh'],
          ['Đom Đóm Trần Duy Hưng', '119 Trần Duy Hưng, Quận Cầu Giấy, Hà Nội'],
        ],
        offers: [
          [['Một vé xem phim 2D', 'One 2D cinema ticket'], 79_000, 110_000],
          [['Hai vé và bắp rang', 'Two tickets and popcorn'], 189_000, 290_000],
        ],
      },
      {
        name: 'Công viên Sóng Biếc',
        drawing: 'ticket',
        places: [['Sóng Biếc Vũng Tàu', '2 Thùy Vân, Vũng Tàu']],
        offers: [[['Vé vào cổng cả ngày', 'Day ticket'], 150_000, 200_000]],
      },
    ],
  },
  {
    name: ['Đi lại', 'Travel'],
    drawing: 'plane',
    merchants: [
      {
        name: 'Xe công nghệ Chim Én',
        drawing: 'plane',
        places: [],
        offers: [[['Năm chuyến xe máy', 'Five motorbike rides'], 75_000, 100_000], worth(50_000, 45_000)],
      },
      {
        name: 'Du lịch Cánh Buồm',
        drawing: 'plane',
        places: [['Cánh Buồm Quận 3', '64 Võ Văn Tần, Quận 3, TP. Hồ Chí Minh']],
        offers: [
          [['Một ngày trên vịnh Hạ Long', 'A day on Hạ Long Bay'], 790_000, 1_100_000],
          worth(1_000_000, 900_000),
        ],
      },
    ],
  },
  {
    name: ['Làm đẹp', 'Beauty'],
    drawing: 'flower',
    merchants: [
      {
        name: 'Spa Lá Sả',
        drawing: 'flower',
        places: [['Lá Sả Thảo Điền', '20 Xuân Thủy, TP. Thủ Đức, TP. Hồ Chí Minh']],
        offers: [
          [['Gội đầu dưỡng sinh', 'Herbal hair wash'], 129_000, 180_000],
          [['Mát-xa toàn thân 60 phút', 'Full-body massage, 60 minutes'], 299_000, 420_000],
        ],
      },
    ],
  },
];

/**
 * Ids count groups from 1 and merchants within them from 0: the first group is "1" with merchants
 * "10", "11" and "12", and the second is "2" with "20" onwards. The offer's number, from 1, is
 * appended for a voucher, so the third offer of merchant "10" is "103".
 */
export const categoryGroups = groups.map(({ merchants, ...group }, index) => ({
  ...group,
  id: String(index + 1),
  merchants: merchants.map(({ offers, ...merchant }, place) => ({
    ...merchant,
    id: String((index + 1) * 10 + place),
    offers,
  })),
}));

/** The newest come first. */
export const vouchers = categoryGroups
  .flatMap((group) =>
    group.merchants.flatMap((merchant) =>
      merchant.offers.map(([name, price, value], index) => ({
        id: `${merchant.id}${index + 1}`,
        groupId: group.id,
        merchant,
        name,
        price,
        value,
      })),
    ),
  )
  // Mixed, as shops bring them out.
  .sort((one, other) => Number(one.id.at(-1)) - Number(other.id.at(-1)));

/**
 * Inferred from the list, so a field added there appears here by itself. The name still holds both
 * languages, and merchant is one object shared by all of its vouchers, with its places and offers.
 */
export type Voucher = (typeof vouchers)[number];
