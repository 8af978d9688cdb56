/*
 * Shows the feature's start page: circles with the counts per status, the workplaces the person
 * occupies now, and those used before. Three requests fill three lists in the slice, and the page
 * appears once all three have been received. Actions on the cards run through useSpaceAction; the
 * slice's two counters then tell this screen to load the lists again and scroll up.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { useLastKnown } from '../../../ui/hooks/useLastKnown';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { useOnlineFocus } from '../../shared/useOnlineFocus';
import { SpaceSection } from '../components/SpaceSection';
import { StatusCircles } from '../components/StatusCircles';
import SpacesUseActions from '../spacesUseSlice';
import { useSpaceAction } from '../useSpaceAction';

/**
 * The bottom padding lets the last card scroll clear of the button that floats over the page.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { paddingBottom: dimensions.margin_xxxl + dimensions.margin_xl },
    empty: { ...fonts.regular, color: colors.general_1, textAlign: 'center' },
    picture: { alignSelf: 'center' },
    button: { margin: dimensions.margin_m },
  });

/** Where one works now and often, and how many workplaces are free. */
export function SpacesUseScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const isConnected = useIsConnected();
  // Set by the connection message and shown as loading. It is separate from the lists' own flags
  // because those are ignored without a connection, which is when that message appears.
  const [isWaiting, setIsWaiting] = useState(false);
  const page = useRef<ScrollView>(null);
  // `lists` must hold nothing but request states, because the code below reads `loading` and
  // `isServiceError` from every value in it. That is why the two counters are taken out by name;
  // any other plain value selected here has to be taken out too.
  const { changeCount, failureCount, ...lists } = useSlice(
    'spacesUse',
    'occupiedSpaces',
    'usedSpaces',
    'spacesOccupancy',
    'changeCount',
    'failureCount',
  );
  // Joins both counters into one value that differs after a change as well as after a failure: "2
  // 0" becomes "3 0" or "2 1". The same key serves the requests and the scrolling.
  const actions = `${changeCount} ${failureCount}`;
  useOnlineFocus(() => {
    dispatch(SpacesUseActions.occupiedSpacesRequest());
    dispatch(SpacesUseActions.usedSpacesRequest());
    dispatch(SpacesUseActions.spacesOccupancyRequest());
  }, actions);
  // What the person occupies stands at the top.
  useOnChange(actions, () => page.current?.scrollTo({ y: 0 }));
  // One instance serves both sections, so an action started on any card covers the whole page with
  // the loading view.
  const action = useSpaceAction();

  // Without a connection they stay as they were.
  const occupied = useLastKnown(lists.occupiedSpaces.newPage);
  const used = useLastKnown(lists.usedSpaces.newPage);
  const occupancy = useLastKnown(lists.spacesOccupancy.newPage);
  // An empty list is truthy, so a person who occupies nothing still gets the page, with the empty
  // message in the first section. The section of used workplaces is left out altogether when its
  // list is empty. Checking this constant also tells TypeScript that the three lists are present.
  const isHere = occupied && used && occupancy;
  const states = Object.values(lists);
  // One failed list is enough to replace the whole content with the error message, even if earlier
  // lists are known. Without a connection failures are ignored: known lists stay visible, and the
  // connection message appears if one of the three is missing.
  const isFailed = isConnected && states.some(({ isServiceError }) => isServiceError);
  // Counted just while connected, so that a flag still set in the slice does not cover the known
  // lists when the connection is gone.
  const isLoading = isConnected && states.some(({ loading }) => loading);
  return (
    <ScreenView>
      <ScrollView ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BouncesView />
        <ServiceHeader />
        {isFailed && <ServiceErrorMessage />}
        {!isFailed && isHere && (
          <>
            <StatusCircles counts={occupancy} />
            <SpaceSection
              title={t('spaces_occupancy_title')}
              spaces={occupied}
              selectAction={action.selectAction}
              emptyMessage={
                <>
                  <Text style={styles.empty}>{t('spaces_occupied_empty')}</Text>
                  <images.illustrations.spaces
                    width={dimensions.image_xxl}
                    height={dimensions.image_xxl}
                    style={styles.picture}
                  />
                </>
              }
            />
            {used.length > 0 && (
              <SpaceSection title={t('spaces_used_title')} spaces={used} selectAction={action.selectAction} />
            )}
          </>
        )}
        {!isHere && !isConnected && <ConnectionErrorMessage setLoading={setIsWaiting} />}
      </ScrollView>
      <FullButton
        title={t('select_space_button')}
        onPress={() => navigation.navigate(ScreenCodes.services.spacesUse.select, { webview })}
        floatingBottom
        style={styles.button}
      />
      {(isLoading || isWaiting || action.isRunning) && <Loading />}
    </ScreenView>
  );
}
