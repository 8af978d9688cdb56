/*
 * Draws a native view and then commands it to create the card. Each time the screen gets the
 * focus, a short timer starts, and when it ends the command is sent, until the view's event or a
 * press of Android's back button marks the card as created. The effects share their state through
 * refs, so a change of it draws nothing anew.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentRef, useCallback, useEffect, useRef } from 'react';
import {
  BackHandler,
  DeviceEventEmitter,
  findNodeHandle,
  PixelRatio,
  Platform,
  requireNativeComponent,
  UIManager,
  type ViewProps,
} from 'react-native';
import { startTimeout } from './timers';
import type { VendorCardData, VendorCardProps } from './vendorCardProps';

const NAME = 'FenzoCDUView';
const CREATION_DELAY = 200;

const NativeCard = requireNativeComponent<VendorCardData & ViewProps>(NAME);

/**
 * On iOS the values travel with the command, and their order is what tells them apart. On Android
 * it carries just the view's number, and the card's data comes through the props alone.
 */
function sendCreation(handle: number, card: VendorCardData): void {
  const isIos = Platform.OS === 'ios';
  const command = isIos ? 'updateValueViaManager' : 'create';
  const values = [
    card.primaryColor,
    card.secondaryColor,
    card.terciaryColor,
    card.general1Color,
    card.general2Color,
    card.general3Color,
    card.whiteColor,
    card.statusGreenColor,
    card.colorBackground,
    card.urlBackend,
    card.tokens,
    card.userId,
    '',
    card.universityLogo,
  ];
  // A command that is registered with a number goes by it, as text: 3 becomes "3". Without one its
  // name is sent.
  const id = UIManager.getViewManagerConfig(NAME)?.Commands?.[command] ?? command;
  UIManager.dispatchViewManagerCommand(handle, String(id), isIos ? values : [handle]);
}

function CreatedCard({ card, width, height }: VendorCardProps) {
  const view = useRef<ComponentRef<typeof NativeCard>>(null);
  const isCreated = useRef(false);
  // The focus callback is made once and would keep the card of the first render; through this the
  // timer reads the newest.
  const latestCard = useRef(card);
  /** Ends what the card has begun, once it closes. */
  const endings = useRef<{ creation?: () => void; back?: () => void }>({});

  useEffect(() => {
    latestCard.current = card;
  });

  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener('onCDUViewCreated', () => {
      isCreated.current = true;
    });
    // Closing stops a command that is still waiting, which would otherwise go to a view that is
    // gone.
    return () => {
      subscription.remove();
      endings.current.creation?.();
      endings.current.back?.();
    };
  }, []);

  // The callback has to stay the same one, or each render of a focused screen would run it again
  // and restart the timer.
  useFocusEffect(
    useCallback(() => {
      const handle = isCreated.current ? null : findNodeHandle(view.current);
      if (!handle) return;
      // Whoever leaves and returns within the delay would otherwise set off two commands.
      endings.current.creation?.();
      endings.current.creation = startTimeout(() => {
        // One listener is enough for the life of the card, however often the command is repeated.
        if (Platform.OS === 'android' && !endings.current.back) {
          // Whoever comes back finds the card as it was; the press itself is for the screen.
          const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
            isCreated.current = true;
            return false;
          });
          endings.current.back = () => subscription.remove();
        }
        sendCreation(handle, latestCard.current);
      }, CREATION_DELAY);
    }, []),
  );

  // The Android view counts in pixels of the screen.
  const size =
    Platform.OS === 'ios'
      ? ({ width: '100%', height: '100%' } as const)
      : { width: PixelRatio.getPixelSizeForLayoutSize(width), height: PixelRatio.getPixelSizeForLayoutSize(height) };
  // On Android, with three pixels to a point, a width of 100 arrives here as 300.
  return <NativeCard {...card} ref={view} style={size} testID="CduCard" />;
}

/** The vendor's digital card. Its view is native code that isn't part of this project. */
export const VendorCard = (props: VendorCardProps) =>
  UIManager.hasViewManagerConfig(NAME) ? <CreatedCard {...props} /> : props.replacement;
