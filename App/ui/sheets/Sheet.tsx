import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef } from 'react';
import { Keyboard, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { useLatest } from '../hooks/useLatest';
import { Coverable } from './BehindSheet';
import { maxSheetShare, SheetContent, type SheetProps, useSheetSurface } from './SheetContent';

/** By then the sheet has risen. */
const RISE_TIME = 300;

/** In points. Before, a finger has chosen no direction yet; one that goes sideways is meant for the content. */
const DRAG_START: [number, number] = [-10, 10];

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    dragBar: { paddingVertical: dimensions.margin_s },
    dragIndicator: {
      height: dimensions.icons_stroke_width_large,
      width: dimensions.size_80,
      backgroundColor: colors.general_3,
    },
    hidden: { opacity: 0 },
    fill: { flexGrow: 1 },
  });

// Those of the library are two more stops for a screen reader, at which there is nothing to do.
const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);
const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle
    {...props}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);

export function Sheet({ isOpen, isCovered, options, onClose, onBack, onDismiss }: SheetProps) {
  const styles = useStyles(getStyles);
  const surface = useSheetSurface(options);
  const { height } = useWindowDimensions();
  const { top, left, right } = useSafeAreaInsets();
  const { fullScreen, snapPoints, backdropOpacity, transparentBackground } = options;
  const canDrag = !fullScreen && !options.disableSwipe;

  const modal = useRef<BottomSheetModal>(null);
  const stage = useRef<'gone' | 'coming' | 'rising' | 'shown' | 'falling'>('gone');
  const latestIsOpen = useLatest(isOpen);
  const presentedAt = useRef(0);
  const isMoving = useCallback(() => !latestIsOpen.current || Date.now() - presentedAt.current < RISE_TIME, []);
  const present = () => {
    stage.current = 'coming';
    presentedAt.current = Date.now();
    // On a phone a press leaves the keyboard where it is, which would cover the sheet.
    Keyboard.dismiss();
    modal.current?.present();
  };
  const dismiss = () => {
    stage.current = 'falling';
    modal.current?.dismiss();
  };
  // The platform's sheet never shows again when it is dismissed twice or before it moves, or called back while it falls.
  useEffect(() => {
    if (isOpen && stage.current === 'gone') present();
    if (!isOpen && (stage.current === 'rising' || stage.current === 'shown')) dismiss();
  }, [isOpen]);
  const finish = () => {
    const isCalledBack = latestIsOpen.current && stage.current === 'falling';
    stage.current = 'gone';
    if (isCalledBack) present();
    else onDismiss();
  };

  const getSnapPoints = () => {
    if (snapPoints) return [Math.min((height * snapPoints) / 100, height - top)];
    return fullScreen ? ['100%'] : undefined;
  };
  const backdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        // Also over what lies beside the app on a phone that is held sideways.
        style={[props.style, { left: -left, right: -right }]}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        opacity={backdropOpacity}
        // Where the sheet is already: whether the press closes it is decided here.
        pressBehavior={0}
        onPress={() => {
          if (!isMoving()) onClose();
        }}
        accessibilityLabel={t('close')}
        accessibilityHint=" "
      />
    ),
    [backdropOpacity, onClose, left, right],
  );

  return (
    <Coverable
      isCovered={isCovered}
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
      onAccessibilityEscape={onBack}
    >
      <BottomSheetModalProvider>
        <BottomSheetModal
          ref={modal}
          snapPoints={getSnapPoints()}
          enableDynamicSizing={!fullScreen && !snapPoints}
          maxDynamicContentSize={height * maxSheetShare(options)}
          // A page that fills the window draws the band under the status bar itself.
          topInset={fullScreen && !snapPoints ? 0 : top}
          enablePanDownToClose={canDrag}
          enableOverDrag={canDrag}
          enableContentPanningGesture={canDrag}
          enableHandlePanningGesture={canDrag}
          activeOffsetY={DRAG_START}
          failOffsetX={DRAG_START}
          backdropComponent={fullScreen || options.besideScreen ? undefined : backdrop}
          handleComponent={fullScreen ? null : Handle}
          handleStyle={styles.dragBar}
          handleIndicatorStyle={[styles.dragIndicator, !canDrag && styles.hidden]}
          backgroundComponent={transparentBackground ? null : Background}
          backgroundStyle={surface}
          keyboardBehavior="interactive"
          keyboardBlurBehavior="restore"
          accessible={Platform.OS === 'android'}
          accessibilityRole="none"
          accessibilityLabel={null}
          onAnimate={() => {
            if (stage.current === 'coming') stage.current = 'rising';
          }}
          onChange={(index) => {
            if (index < 0 || stage.current === 'shown' || stage.current === 'falling') return;
            stage.current = 'shown';
            if (latestIsOpen.current) options.onModalShow?.();
            else dismiss();
          }}
          onDismiss={finish}
        >
          {fullScreen ? (
            <SheetContent options={options} onClose={onClose} isMoving={isMoving} />
          ) : (
            <BottomSheetScrollView
              key={options.contentKey}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.fill}
            >
              <SheetContent options={options} onClose={onClose} isMoving={isMoving} />
            </BottomSheetScrollView>
          )}
        </BottomSheetModal>
      </BottomSheetModalProvider>
    </Coverable>
  );
}
