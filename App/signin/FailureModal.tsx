/*
 * Gives a MessageModal the look of a failure, with icon, color and stroke from the theme. These
 * come after the caller's props and so can't be replaced by them. The ref goes on with the other
 * props, so the caller's handle is the one that MessageModal provides.
 */
import type { Ref } from 'react';
import { useTheme } from '../core/theme/ThemeProvider';
import type { BottomModalHandle } from '../ui/sheets/BottomModal';
import { MessageModal } from './MessageModal';

interface FailureModalProps {
  ref?: Ref<BottomModalHandle>;
  testID: string;
  text: string;
}

export function FailureModal(props: FailureModalProps) {
  const { colors, dimensions, images } = useTheme().theme;
  return (
    <MessageModal
      {...props}
      icon={images.smileSad}
      color={colors.general_2}
      strokeWidth={dimensions.icons_stroke_width_large}
    />
  );
}
