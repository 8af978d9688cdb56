/*
 * Loads one workplace by the `id` from the route and shows its status card with its actions as
 * full-width buttons below. The card gets no `selectAction`, which is what makes it show the
 * status. The first action has the normal button style and those after it the inverted one, so the
 * order of `acciones` sets the emphasis.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { useParameters } from '../../../ui/hooks/useParameters';
import { DetailScreen } from '../../shared/details/DetailScreen';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { SpaceCard } from '../components/SpaceCard';
import SpacesUseActions from '../spacesUseSlice';
import { getSpaceButtons } from '../spaceTables';
import { useSpaceAction } from '../useSpaceAction';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ content: { padding: dimensions.margin_m, gap: dimensions.margin_m } });

/** One workplace: whether it is free, who is there, and what one may do with it. */
export function SpacesDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { id } = useParameters<'SPACES_DETAIL'>();
  const { detailOf, changeCount, failureCount, ...slice } = useSlice(
    'spacesUse',
    'detailOf',
    'spaceDetail',
    'loadingDetail',
    'isDetailServiceError',
    'changeCount',
    'failureCount',
  );
  // Without a connection the slice may still hold another workplace.
  const isOwn = detailOf === id;
  // Null until the slice holds the workplace with this `id`. Otherwise the card and the buttons of
  // a workplace opened earlier could appear here, and a press would act on that one.
  const space = isOwn ? slice.spaceDetail : null;
  // A load that belongs to another workplace does not count as loading here.
  const isLoading = isOwn && slice.loadingDetail;
  // The key changes with the workplace and with either counter: "A12 3 0" becomes "A12 4 0" when
  // `changeCount` goes up, and "A12 3 1" when `failureCount` does. The spaces keep the parts
  // apart, since 1 and 12 would otherwise read the same as 11 and 2.
  const connection = useDetailRequest(`${id} ${changeCount} ${failureCount}`, {
    isHere: !!space,
    request: () => dispatch(SpacesUseActions.spaceDetailRequest(id)),
    isRenewed: true,
  });
  const action = useSpaceAction(navigation.goBack);
  return (
    <DetailScreen
      {...connection}
      title={t('spaces_selected_title')}
      isLoading={isLoading}
      isServiceError={slice.isDetailServiceError}
      isBusy={action.isRunning}
    >
      {space && (
        <View style={styles.content}>
          <SpaceCard data={space} goBack={navigation.goBack} />
          {space.acciones?.map((code, index) => (
            <FullButton
              key={code}
              title={getSpaceButtons(code)?.title}
              onPress={() => action.selectAction(space, code)}
              useInvertedStyle={index > 0}
            />
          ))}
        </View>
      )}
    </DetailScreen>
  );
}
