/*
 * Holds the whole form in one state value, a trip that the functions of itinerary replace with a
 * changed copy. It begins from a draft, from the trip handed over as a parameter or from a blank
 * one. A place comes in either straight from the modal or through the store, where it is picked up
 * once this screen has the focus again. Saving sends the trip and waits for the outcome, and the
 * draft is told of the sending, of its end and of giving up.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import { checkGoBack } from '../../../../../core/menu/checkGoBack';
import { ScreenCodes } from '../../../../../core/screenCodes';
import { useAppDispatch, useAppSelector } from '../../../../../core/store/hooks';
import { currentState } from '../../../../../core/store/storeAccess';
import type { Theme } from '../../../../../core/theme/Theme';
import { useTheme } from '../../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../../core/theme/useStyles';
import { Button } from '../../../../../ui/buttons/Button';
import { FullButton } from '../../../../../ui/buttons/FullButton';
import { TagGroup } from '../../../../../ui/chips/TagGroup';
import { FloatingLabelInputCard } from '../../../../../ui/fields/FloatingLabelInputCard';
import { InputBox } from '../../../../../ui/fields/InputBox';
import { Header } from '../../../../../ui/headers/Header';
import { useChange } from '../../../../../ui/hooks/useChange';
import { useFocus } from '../../../../../ui/hooks/useFocus';
import { useOpening } from '../../../../../ui/hooks/useOpening';
import { useParameters } from '../../../../../ui/hooks/useParameters';
import { Loading } from '../../../../../ui/messages/Loading';
import { KeyboardScrollView } from '../../../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../../../ui/screens/ScreenView';
import { useFormDraft, useRefusedDraft } from '../../../../shared/drafts/useFormDraft';
import type { CommissionInput, CommissionTravel } from '../../ServiceCommissionsApi';
import ServiceCommissionsActions, { type LegEnd, ServiceCommissionsTypes } from '../../serviceCommissionsSlice';
import {
  ServiceCommissionsScreenModal,
  type ServiceCommissionsScreenModalHandle,
} from '../components/ServiceCommissionsScreenModal';
import { TravelCard } from '../components/TravelCard';
import {
  BLANK_TRIP,
  checkTravelEdit,
  commissionToEdit,
  modes,
  withLeg,
  withLocation,
  withMode,
  withNewLeg,
  withoutLastLeg,
} from '../itinerary';
import { useKeyboardShown } from '../useKeyboardShown';

/**
 * Merges a trips entry into the shared Drafts interface, which ties that key to the type
 * CommissionInput.
 */
declare module '../../../../shared/drafts/draftsSlice' {
  interface Drafts {
    trips: CommissionInput;
  }
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_s, padding: dimensions.margin_m },
    observations: { marginTop: dimensions.margin_m },
    button: { margin: dimensions.margin_m },
  });

/**
 * A function, so that the labels are translated when the form renders and not once when the module
 * loads.
 */
const getModes = () => [
  { name: t('service_commissions_tags_round_trip'), tid: modes.roundTrip },
  { name: t('service_commissions_tags_more_routes'), tid: modes.moreRoutes },
];

/** While a trip is being saved, what one typed into it would be lost. */
const OUT_OF_REACH = { inert: true, pointerEvents: 'none' } as const;

/** Plans an official trip, or changes one. The back end checks it. */
export function ServiceCommissionsEditTravelScreen() {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The fallback covers opening without parameters, which plans a new trip.
  const { commission: saved, changeCount, webview } = useParameters<'COMMISSIONS_EDIT'>() ?? {};
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  const isKeyboardOn = useKeyboardShown();
  const places = useRef<ServiceCommissionsScreenModalHandle>(null);

  // Computed once, since the code below depends on this very object: it is compared by identity
  // with begun to tell whether a draft was taken up, and by content with the form to tell whether
  // anything changed.
  const [opened] = useState(() => (saved ? commissionToEdit(saved, timeZone) : BLANK_TRIP));
  // A draft belongs to this form only if the identifiers agree: one of trip 7104 doesn't fit 7105,
  // and for a new trip both are undefined.
  const { filled: begun, keep } = useFormDraft(
    'trips',
    opened,
    ({ commissionId }) => commissionId === opened.commissionId,
  );
  const [commission, setCommission] = useState(begun);
  const { summary, observations, type, travels } = commission;
  // Builds on the last state rather than on the trip of this render, so that of two changes made
  // in quick succession neither is lost.
  const fill = (changes: Partial<CommissionInput>) => setCommission((last) => ({ ...last, ...changes }));

  // A step back can build the screen anew with the trip as it was before it was saved; the step before has it as it is.
  const [isOutdated] = useState(() => {
    // Read once when the screen is built, so the form's own save doesn't make it outdated. Handed
    // over at count 2 with the store at 3, the trip is outdated; without a count the latest stands
    // in and it isn't. A form that begins from a draft is exempt.
    const latest = currentState().serviceCommissions.changeCount;
    return begun === opened && (changeCount ?? latest) !== latest;
  });
  const opening = useOpening();
  useFocus(() => {
    if (isOutdated) navigation.goBack();
    const { chosenLocation } = currentState().serviceCommissions;
    if (!chosenLocation) return;
    // Cleared before the check below, so that a place is laid in once at most, and one meant for
    // another opening doesn't wait for the next focus.
    dispatch(ServiceCommissionsActions.setServiceCommissionsLocation(null));
    // It may be for a trip that has been given up since.
    if (chosenLocation.navigationData.opening === opening) setCommission((last) => withLocation(last, chosenLocation));
  });
  // Compared by content, so undoing an edit makes the trip unchanged again. This is why the fields
  // write undefined for an empty text, just as commissionToEdit does.
  const isChanged = !isEqual(commission, opened);
  const draft = useRefusedDraft({
    filled: { commission },
    // A new trip stays until it is given up; of a saved one only those changes do that were sent.
    isKept: !saved || begun !== opened,
    isNew: !saved,
    // Passes null where the trip equals the opened one, so an unchanged form leaves no draft.
    keep: (kept) => keep(kept && isChanged ? kept.commission : null),
  });

  // Leaves the form before going to the list, so that a step back from there doesn't lead into a
  // trip already sent.
  const showTrips = () => {
    navigation.goBack();
    navigation.navigate(ScreenCodes.economic.serviceCommisions.main, { webview });
  };
  // The request for a saved trip is named by its type and the trip's identifier. A new trip has no
  // identifier yet, so requests is undefined for it.
  const change = useChange({
    success: t('modal_saved'),
    requests: saved && [
      {
        type: ServiceCommissionsTypes.SERVICE_COMMISSIONS_EDIT_REQUEST,
        commission: { commissionId: opened.commissionId },
      },
    ],
    onSuccess: showTrips,
    // The list tells whether a new one is there; a second press would file it twice.
    onDoubt: saved ? undefined : showTrips,
    onEnd: draft.onEnd,
  });
  const giveUp = () => {
    // What is being sent may be refused.
    if (!change.isRunning) draft.drop();
    checkGoBack(navigation, navigation.getState());
  };
  const saveData = () => {
    // A press on the button leaves the keyboard open, and one could type on.
    Keyboard.dismiss();
    // Comes before the request goes out, as onEnd is its counterpart when the request has ended.
    draft.onSend();
    // For a saved trip each leg is reduced to what a change sends, such as a null name beside a
    // locality's identifier. A new trip is handed over with its legs as the form holds them.
    change.send(
      saved
        ? ServiceCommissionsActions.serviceCommissionsEditRequest({
            ...commission,
            travels: travels.map(checkTravelEdit),
          })
        : ServiceCommissionsActions.serviceCommissionsAddRequest(commission),
      summary,
    );
  };

  // The cards render anew when these change.
  const changeLeg = useCallback(
    (position: number, changes: CommissionTravel) => setCommission((last) => withLeg(last, position, changes)),
    [],
  );
  // Passes the function itself, which React calls with the latest trip, so the callback needs no
  // dependencies and keeps its identity for the memoized cards.
  const deleteLeg = useCallback(() => setCommission(withoutLastLeg), []);
  // The ref is read at the press and not at render; before the modal is mounted it is null and the
  // press does nothing.
  const openPlaces = useCallback((end: LegEnd) => places.current?.open(end), []);

  // One button for two spots: at the end of the scrolled content while the keyboard is open, else
  // floating below it. In the second case the content gets extra padding at the bottom, to keep
  // its end clear of the button.
  const save = (
    <FullButton
      floatingBottom={!isKeyboardOn}
      title={t('save_button')}
      isActive={isChanged && !change.isRunning}
      onPress={saveData}
      style={styles.button}
    />
  );
  // The index can serve as the key of a card because legs are added and removed only at the end,
  // so each card keeps its fold state. Deleting is offered from the second leg on, and only on the
  // last, so one leg always remains.
  return (
    <ScreenView>
      <KeyboardScrollView
        contentContainerStyle={!isKeyboardOn && { paddingBottom: dimensions.margin_m + dimensions.margin_xxxl }}
      >
        <Header title={webview?.title ?? undefined} goBack={giveUp} />
        <View style={styles.form} {...(change.isRunning && OUT_OF_REACH)}>
          <FloatingLabelInputCard
            label={t('service_commissions_summary')}
            defaultValue={summary}
            onChangeInput={(text) => fill({ summary: text || undefined })}
          />
          <TagGroup
            tags={getModes()}
            defaultTagId={type}
            disableFullWidth
            onPressTag={(mode) => mode && setCommission((last) => withMode(last, mode))}
          />
          {travels.map((leg, index) => (
            <TravelCard
              key={index}
              numberTravel={index + 1}
              data={leg}
              lastItem={index > 0 && index === travels.length - 1}
              timeZone={timeZone}
              onChangeTravels={changeLeg}
              onDeleteDestination={deleteLeg}
              onPressLocation={openPlaces}
            />
          ))}
          {type === modes.moreRoutes && (
            <Button
              icon={images.plus}
              label={t('service_commissions_add_travel_button')}
              onPress={() => setCommission(withNewLeg)}
            />
          )}
          <InputBox
            placeholder={t('service_commissions_observations')}
            defaultValue={observations}
            onChangeInput={(text) => fill({ observations: text || undefined })}
            style={styles.observations}
          />
        </View>
        {isKeyboardOn && save}
      </KeyboardScrollView>
      {!isKeyboardOn && save}
      <ServiceCommissionsScreenModal
        ref={places}
        selectOption={(chosen) => setCommission((last) => withLocation(last, chosen))}
      />
      {change.isRunning && <Loading />}
    </ScreenView>
  );
}
