/*
 * Fills in and sends a request for a room, either one found by a search or the room of a former
 * reservation. `isMyBooking` decides which shape `data` has, where the times come from and what is
 * drawn above the reason. The form lives in local state, which may begin with a draft kept from a
 * refused request for the same room or reservation. Sending goes through `useChange`, which
 * reports the outcome, leaves the screen on success and tells the draft that the request has
 * ended.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { RoleCodes } from '../../../core/user/roles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { InputBox } from '../../../ui/fields/InputBox';
import { useChange } from '../../../ui/hooks/useChange';
import { useParameters } from '../../../ui/hooks/useParameters';
import { Loading } from '../../../ui/messages/Loading';
import { showToast } from '../../../ui/messages/showToast';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { showResponse } from '../../../ui/sheets/ResponseModal';
import { useFormDraft, useRefusedDraft } from '../../shared/drafts/useFormDraft';
import { ServiceHeader } from '../../shared/menuEntry';
import { roomCodeOf } from '../BookingApi';
import { type BookingTimes, bookingFiltersIninialValue, isComplete } from '../bookingFilters';
import BookingActions, { type Teaching } from '../bookingSlice';
import { MyBookingCard } from '../components/MyBookingCard';
import { NewTimes } from '../components/NewTimes';
import { RoomTitle } from '../components/RoomTitle';
import { TeachingActivity } from '../components/TeachingActivity';
import { useBookingRecord } from '../useBookingRecord';

/**
 * Adds a key to the shared `Drafts` interface by declaration merging, so that the draft hooks know
 * the shape of this form without the shared module importing it. A new field of the form has to be
 * added here, to the initial states and to `filled`.
 */
declare module '../../shared/drafts/draftsSlice' {
  interface Drafts {
    /** About a room, or the reservation whose room it is. */
    reservations: { about: string; times: BookingTimes; reason: string; isForTeaching: boolean; teaching: Teaching };
  }
}

/**
 * A function, so that the names are translated when the tags are drawn and not when the module
 * loads. The `as const` keeps the ids as literal types, which lets the comparison with 'activity'
 * be checked.
 */
const getBookingReasonTags = () => [
  { tid: 'activity' as const, name: t('booking_spaces_reason_activity') },
  { tid: 'others' as const, name: t('booking_spaces_reason_others') },
];

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_l, padding: dimensions.margin_m },
    room: { gap: dimensions.margin_s / 2 },
    line: { marginBottom: 0 },
    section: { gap: dimensions.margin_s },
    title: { ...fonts.medium, color: colors.general_1 },
  });

/**
 * Asks for a room. One that was found is reserved for the dates of the search; the room of a former reservation gets
 * new ones.
 */
export function BookingSpacesScreen() {
  const navigation = useNavigation();
  // `isDetail` only matters for the way back. The rest stays together as one object, because
  // `isMyBooking` tells TypeScript which `data` it has and whether there are `times`.
  const { isDetail, ...opened } = useParameters<'BOOKING_SPACES'>();
  const { isMyBooking, data } = opened;
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { record, isLoading } = useBookingRecord(opened);
  const isTeacher = useAppSelector(({ user }) => !!user.roles?.includes(RoleCodes.teacher));

  // The word in front keeps codes of two kinds apart: reservation 15 gives "reservation 15" and
  // room 15 gives "room 15", so neither takes the draft of the other.
  const about = isMyBooking ? `reservation ${data.cod_reserva}` : `room ${roomCodeOf(data)}`;
  const { filled: refused, keep } = useFormDraft('reservations', undefined, (kept) => kept.about === about);
  // Read once, on the first render. A former reservation begins with the times of its draft or
  // else with the initial ones, as its old dates are not taken over. A found room uses the times
  // of the search even if there is a draft, because they cannot be edited here.
  const [times, setTimes] = useState<BookingTimes>(() =>
    opened.isMyBooking ? (refused?.times ?? bookingFiltersIninialValue.dates) : opened.times,
  );
  const [reason, setReason] = useState(refused?.reason ?? '');
  // Teachers begin with a teaching activity and others without one. A draft comes first, even when
  // it says false, since `??` passes over only null and undefined.
  const [isForTeaching, setIsForTeaching] = useState(refused?.isForTeaching ?? isTeacher);
  const [teaching, setTeaching] = useState<Teaching>(refused?.teaching ?? {});

  const draft = useRefusedDraft({
    filled: { about, times, reason, isForTeaching, teaching },
    isKept: !!refused,
    isNew: true,
    keep,
  });
  const request = useChange({
    success: t('booking_save_modal_subtitle'),
    // An error is shown as a toast over the form, where the entries can still be changed. Other
    // outcomes open the response sheet, with `text2` as its subtitle.
    tell(outcome) {
      if (outcome.type === 'error') showToast(outcome);
      else showResponse({ title: t('booking_save_modal_title'), subtitle: outcome.text2 });
    },
    // Leaves the form and, with `isDetail`, the screen beneath it too.
    onSuccess() {
      navigation.goBack();
      if (isDetail) navigation.goBack();
    },
    onEnd: draft.onEnd,
  });
  // The draft is told before the request starts, and `onEnd` closes the pair. Teaching choices
  // stay in the state after a switch to 'others', so they are replaced by an empty object here and
  // not sent. The subject goes as it was chosen, but the activity and the group go as their codes.
  // The name of the room is passed beside the action, from a field that is spelled differently in
  // the two shapes of `data`.
  const send = () => {
    const { startDate, endDate, initialHour, endHour, minimunDays } = times;
    const { subject, activity, group } = isForTeaching ? teaching : {};
    draft.onSend();
    request.send(
      BookingActions.sendBookingRequest(data, {
        ...{ startDate, endDate, startHour: initialHour, endHour, minDays: minimunDays, reason, subject },
        activity: activity?.codigo_actividad,
        group: group?.codigo_grupo,
      }),
      isMyBooking ? data.nombre_aula_completa : data.nombre_aula_completo,
    );
  };
  // The button needs complete times, a reason that is more than spaces, a course if the room is
  // for teaching, and no request under way, which prevents sending twice. While the record loads,
  // only a found room gets the loading sign: a reservation needs the record for no more than a
  // campus name that `data` may lack.
  return (
    <ScreenView>
      <KeyboardScrollView>
        <ServiceHeader />
        <View style={styles.form}>
          {isMyBooking ? (
            <>
              <View style={styles.room}>
                <IconTextItem icon={images.buildingC} text={data.nombre_campus ?? record?.nombre_campus} />
                <RoomTitle large name={data.nombre_aula_completa} id={data.id_aula} />
                <BrandLineIcon style={styles.line} />
              </View>
              <View style={styles.section}>
                <Text style={styles.title} accessibilityRole="header">
                  {t('service_commissions_date_hour_placeholder')}
                </Text>
                <NewTimes value={times} onChange={(changes) => setTimes((last) => ({ ...last, ...changes }))} />
              </View>
            </>
          ) : (
            <MyBookingCard data={data} room={record} />
          )}
          <View style={styles.section}>
            <Text style={styles.title} accessibilityRole="header">
              {t('booking_spaces_reason')}
            </Text>
            <InputBox placeholder={t('reason')} defaultValue={reason} onChangeInput={setReason} />
          </View>
          {isTeacher && (
            <View style={styles.section}>
              <Text style={styles.title} accessibilityRole="header">
                {t('booking_spaces_reason_why')}
              </Text>
              <TagGroup
                accessibilityLabel={t('booking_spaces_reason_why')}
                tags={getBookingReasonTags()}
                defaultTagId={isForTeaching ? 'activity' : 'others'}
                onPressTag={(tag) => setIsForTeaching(tag === 'activity')}
              />
              {isForTeaching && <TeachingActivity value={teaching} onChange={setTeaching} />}
            </View>
          )}
          <FullButton
            title={t('send_booking_request')}
            isActive={
              isComplete(times) && !!reason.trim() && (!isForTeaching || !!teaching.course) && !request.isRunning
            }
            onPress={send}
          />
        </View>
      </KeyboardScrollView>
      {(request.isRunning || (!isMyBooking && isLoading)) && <Loading />}
    </ScreenView>
  );
}
