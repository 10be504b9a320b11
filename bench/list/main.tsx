/*
 * Shows the same 1,000 rows in one of two ways, for the scroll bench to compare: with the kit's
 * list and rows, or as plain elements. The query of the address decides which.
 */
import { registerRootComponent } from 'expo';
import { getDefaultTextStyleThemeData, ListDivider, ListItemRow, SarvoList, TextStyleTheme } from 'sarvo_ui';

/**
 * Made from the index alone, so every run draws the same: index 1 gives 7919 % 990 = 989, and the
 * days stay within 1 to 28.
 */
const transactions = Array.from({ length: 1000 }, (_, index) => ({
  id: String(index),
  title: `Thanh toán kỳ ${index + 1} tại siêu thị điện máy`,
  date: `${(index % 28) + 1}/12/2026`,
  amount: `${(index * 7919) % 990}.000 ₫`,
}));
type Transaction = (typeof transactions)[number];

/**
 * Both lists use this height, so they scroll over the same distance.
 */
const rowHeight = 77;
const textStyles = getDefaultTextStyleThemeData('vi');

const drawRow = ({ title, date, amount }: Transaction) => (
  <>
    <ListItemRow
      title={title}
      titleMaxLines={1}
      subtitle={date}
      value={amount}
      chipText="Đã trả"
      showArrow
      onTap={() => {}}
    />
    <ListDivider />
  </>
);

/** What the browser does with as many rows of mere text. */
function PlainList() {
  // All rows are in the document from the start, and this element scrolls, not the page.
  return (
    <div style={{ flex: 1, overflow: 'auto' }}>
      {transactions.map(({ id, title, date, amount }) => (
        <div key={id} style={{ height: rowHeight }}>
          {title}
          <br />
          {date} {amount}
        </div>
      ))}
    </div>
  );
}

// Only exactly `?plain` gives the plain list; `?rows` or no query gives the kit's.
registerRootComponent(() =>
  window.location.search === '?plain' ? (
    <PlainList />
  ) : (
    <TextStyleTheme data={textStyles}>
      <SarvoList
        data={transactions}
        keyExtractor={({ id }) => id}
        renderItem={drawRow}
        rowHeight={rowHeight}
      />
    </TextStyleTheme>
  ),
);
