/*
 * Stories for icon buttons, captioned round buttons, assistant chips and the image card, each laid
 * out in static examples. The import of the pictures is there for its side effect: it registers
 * the drawings that the round buttons ask for by path.
 */
import '../assets/pictures.ts';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { SarvoIconButton, SarvoText, spacing } from 'sarvo_ui';
import { SarvoImageCard } from '../cards/SarvoImageCard.tsx';
import { AssistantChip } from './AssistantChip.tsx';
import { CircularIconButton } from './CircularIconButton.tsx';

const meta = { title: 'Screens/Icon buttons and cards' } satisfies Meta;
export default meta;

/**
 * Does nothing, but a button that gets no handler may be disabled, as `CircularIconButton` is.
 */
const act = () => {};
/**
 * `as const` keeps 'row' and 'wrap' as literal types, which the style prop requires.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m } as const;
/**
 * Both parts are needed for a vector picture, and the path must match a key registered in
 * `pictures.ts`.
 */
const svg = { svgPackage: 'sarvo_ui_components', svgAsset: 'assets/svg/statement-outline.svg' };

/**
 * The second button has no handler, in contrast to the others, and the last two set their own icon
 * size.
 */
export const IconButtons: StoryObj = {
  render: () => (
    <View style={row}>
      <SarvoIconButton icon="pencil_outline" label="Chỉnh sửa" onPressed={act} />
      <SarvoIconButton icon="trash_outline" label="Xóa" />
      <SarvoIconButton icon="copy_outline" iconSize={16} label="Sao chép" onPressed={act} />
      <SarvoIconButton icon="help_circle_outline" iconSize={32} label="Trợ giúp" onPressed={act} />
    </View>
  ),
};

/**
 * One button for each way `CircularIconButton` can draw its upper part: a boxed vector picture,
 * here with a badge, an icon, a plain vector picture and an image by URL.
 */
export const CircularButtons: StoryObj = {
  render: () => (
    <View style={row}>
      <CircularIconButton {...svg} label="Sao kê" onTap={act} badge="3" />
      <CircularIconButton icon="calendar_outline" label="Thêm vào lịch của bạn" onTap={act} />
      <CircularIconButton {...svg} plainSvg label="Hợp đồng" onTap={act} />
      <CircularIconButton
        imageUrl="packages/sarvo_ui_components/assets/mascot/mascot_idle.svg"
        label="Trợ lý"
        onTap={act}
      />
    </View>
  ),
};

export const AssistantChips: StoryObj = {
  render: () => (
    <View style={row}>
      <AssistantChip icon="cash_outline" label="Thanh toán khoản vay" onTap={act} />
      <AssistantChip icon="alert_circle_outline" label="Cảnh báo lừa đảo" onTap={act} />
    </View>
  ),
};

/**
 * The children go under the picture as they are, so the story brings its own text styles.
 */
export const ImageCard: StoryObj = {
  render: () => (
    <SarvoImageCard imageUrl="packages/sarvo_ui/assets/images/placeholder.svg">
      <SarvoText.subtitle1>Trả góp 0 % cho điện thoại mới</SarvoText.subtitle1>
      <SarvoText.body2>Đến hết 31/12/2026 tại các cửa hàng đối tác</SarvoText.body2>
    </SarvoImageCard>
  ),
};
