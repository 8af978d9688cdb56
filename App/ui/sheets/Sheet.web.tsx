import { type CSSProperties, useEffect, useInsertionEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { returnFocus } from '../../platform/accessibility.web';
import { useBrowserBack } from '../hooks/useBrowserBack.web';
import { useLatest } from '../hooks/useLatest';
import { isCovering, maxSheetShare, SheetContent, type SheetProps, useSheetSurface } from './SheetContent';
import { useSheetDrag } from './sheetDrag.web';

const BACKDROP_OPACITY = 0.5;
const DURATION = 250;
const BELOW = 'translateY(100%)';

const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    dragBar: { alignItems: 'center', paddingVertical: dimensions.margin_s },
    dragIndicator: {
      height: dimensions.icons_stroke_width_large,
      width: dimensions.size_80,
      borderRadius: dimensions.icons_stroke_width_large,
      backgroundColor: colors.general_3,
    },
    hidden: { opacity: 0 },
  });

const column: CSSProperties = { display: 'flex', flexDirection: 'column' };
const host: CSSProperties = {
  ...column,
  position: 'absolute',
  inset: 0,
  justifyContent: 'flex-end',
  overflow: 'hidden',
};
const scroller: CSSProperties = { ...column, flex: '1 1 auto', overflowY: 'auto', overscrollBehavior: 'contain' };

const motionTime = () => (matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : DURATION);

/** Keeps pointer, keyboard and screen reader out of everything behind the sheet. A toast lies over it. */
function lockBackground(sheet: HTMLElement) {
  const siblings = [...(sheet.parentElement?.children ?? [])];
  const background = siblings
    .slice(0, siblings.indexOf(sheet))
    .filter((element): element is HTMLElement => element instanceof HTMLElement && !element.inert);
  for (const element of background) element.inert = true;
  return () => {
    for (const element of background) element.inert = false;
  };
}

/** What a screen reader calls the sheet: its own label, else its first heading, else its first text. */
const nameOf = (panel: HTMLElement, label?: string) =>
  label ??
  (panel.querySelector('[role="heading"], h1, h2, h3') ?? panel.querySelector('[dir="auto"]'))?.textContent ??
  '';

/** The browser's sheet: the platform's one would weigh more than all the rest that the start loads. */
export function Sheet({ isOpen, options, onClose, onBack, onDismiss }: SheetProps) {
  const styles = useStyles(getStyles);
  const { fullScreen, snapPoints, backdropOpacity = BACKDROP_OPACITY } = options;
  const coversScreen = isCovering(options);
  const hasBackdrop = !fullScreen && coversScreen;
  const canDrag = !fullScreen && !options.disableSwipe;
  const [isPresent, setIsPresent] = useState(false);
  if (isOpen && !isPresent) setIsPresent(true);

  const root = useRef<HTMLDivElement>(null);
  const backdrop = useRef<HTMLDivElement>(null);
  const panel = useRef<HTMLDivElement>(null);
  const dragBar = useRef<HTMLDivElement>(null);
  const shield = useRef<HTMLDivElement>(null);
  const opener = useRef<Element>(null);
  const latest = useLatest({ options, onBack, onDismiss });

  const dismiss = () => {
    setIsPresent(false);
    latest.current.onDismiss();
  };
  const settle = () => {
    if (shield.current) shield.current.style.display = 'none';
    // A press on the sheet while it rose took the focus away.
    if (coversScreen && document.activeElement === document.body) panel.current?.focus({ preventScroll: true });
    latest.current.options.onModalShow?.();
  };

  // Before a field of the sheet takes the focus, which it may do as soon as it is there.
  useInsertionEffect(() => {
    const { activeElement } = document;
    if (isOpen && activeElement !== document.body && !panel.current?.contains(activeElement)) {
      opener.current = activeElement;
    }
  }, [isOpen]);

  useLayoutEffect(() => {
    if (!isPresent || !panel.current) return undefined;
    const time = motionTime();
    panel.current.getBoundingClientRect(); // so that the movement starts where the sheet is now
    // The second half of a double press is meant for nothing that moves.
    if (shield.current) shield.current.style.display = 'block';
    panel.current.style.transition = `transform ${time}ms ease-out`;
    panel.current.style.transform = isOpen ? 'none' : BELOW;
    const timer = setTimeout(isOpen ? settle : dismiss, time);
    return () => clearTimeout(timer);
  }, [isOpen, isPresent]);

  // What takes an open sheet over may bring the backdrop with it.
  useLayoutEffect(() => {
    if (!backdrop.current) return;
    backdrop.current.getBoundingClientRect();
    backdrop.current.style.transition = `opacity ${motionTime()}ms ease-out`;
    backdrop.current.style.opacity = String(isOpen ? backdropOpacity : 0);
  }, [isOpen, isPresent, hasBackdrop, backdropOpacity]);

  // Only now, or a second press of the key that closed the sheet would open it again.
  useEffect(() => {
    if (isPresent) return;
    const isFree = document.activeElement === document.body;
    if (isFree && opener.current instanceof HTMLElement) opener.current.focus({ preventScroll: true });
    returnFocus(); // the opener may be gone, or its screen
    opener.current = null;
  }, [isPresent]);

  // A heading may come with a later render.
  useLayoutEffect(() => panel.current?.setAttribute('aria-label', nameOf(panel.current, options.accessibilityLabel)));

  useEffect(() => {
    if (!isOpen || !root.current || !coversScreen) return undefined;
    const isInside = panel.current?.contains(document.activeElement);
    const unlock = lockBackground(root.current);
    if (!isInside) panel.current?.focus({ preventScroll: true });
    return unlock;
  }, [isOpen, coversScreen]);

  useEffect(() => {
    if (!isOpen) return undefined;
    const leave = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.isComposing) return;
      latest.current.onBack();
      event.stopImmediatePropagation(); // the sheet below stays
    };
    // Text fields keep their keys from whoever listens after them.
    document.addEventListener('keydown', leave, { capture: true });
    return () => document.removeEventListener('keydown', leave, { capture: true });
  }, [isOpen]);

  useBrowserBack(isOpen, onBack);

  useSheetDrag({
    panel,
    dragBar,
    backdrop,
    isActive: isOpen && canDrag,
    onDragAway: dismiss,
  });

  const surface = useSheetSurface(options);
  const { left, right } = useSafeAreaInsets();
  if (!isPresent) return null;

  const height = snapPoints ? `${snapPoints}%` : fullScreen ? '100%' : undefined;
  // The backdrop lies also over what is beside the app on a phone that is held sideways.
  const sides: CSSProperties = { left: -left, right: -right, paddingLeft: left, paddingRight: right };
  return (
    <div ref={root} style={{ ...host, ...sides, pointerEvents: coversScreen ? 'auto' : 'none' }}>
      {hasBackdrop && (
        <div
          ref={backdrop}
          aria-hidden
          data-testid="sheetBackdrop"
          onClick={onClose}
          style={{ position: 'absolute', inset: 0, background: '#000', opacity: 0 }}
        />
      )}
      <div
        ref={panel}
        role="dialog"
        aria-modal={coversScreen}
        tabIndex={-1}
        inert={!isOpen}
        style={{
          ...column,
          ...(fullScreen ? undefined : { maxHeight: `${maxSheetShare(options) * 100}%`, overflow: 'hidden' }),
          position: 'relative',
          height,
          outline: 'none',
          pointerEvents: 'auto',
          transform: BELOW,
          backgroundColor: String(surface.backgroundColor),
          borderTopLeftRadius: Number(surface.borderTopLeftRadius),
          borderTopRightRadius: Number(surface.borderTopRightRadius),
        }}
      >
        {fullScreen ? (
          <SheetContent options={options} onClose={onClose} />
        ) : (
          <>
            <div ref={dragBar} style={{ cursor: canDrag ? 'grab' : undefined, touchAction: 'none', flexShrink: 0 }}>
              <View style={styles.dragBar}>
                <View style={[styles.dragIndicator, !canDrag && styles.hidden]} />
              </View>
            </div>
            <div key={options.contentKey} style={scroller}>
              <SheetContent options={options} onClose={onClose} />
            </div>
          </>
        )}
      </div>
      <div ref={shield} style={{ position: 'absolute', inset: 0, pointerEvents: 'auto' }} />
    </div>
  );
}
