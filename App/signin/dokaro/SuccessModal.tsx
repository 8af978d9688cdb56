import type { Ref } from 'react';
import { useTheme } from '../../core/theme/ThemeProvider';
import type { BottomModalHandle } from '../../ui/sheets/BottomModal';
import { MessageModal } from '../MessageModal';

interface SuccessModalProps {
  ref?: Ref<BottomModalHandle>;
  title: string;
  description: string;
}

export function SuccessModal({ ref, title, description }: SuccessModalProps) {
  const { colors, dimensions, images } = useTheme().theme;
  return (
    <MessageModal
      ref={ref}
      testID="SuccessModal"
      icon={images.smile}
      color={colors.success_text}
      strokeWidth={dimensions.icons_stroke_width_xlarge}
      title={title}
      text={description}
    />
  );
}
