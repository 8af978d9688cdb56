/*
 * Reduces the request state of the months behind some days to one word, 'free', 'failed' or
 * 'awaited', and picks a message from it and from the connection. While the connection is missing,
 * that message comes before the one about a failed service.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import type { AgendaGroup } from '../ScheduleApi';
import { agendaOf, monthOf } from '../scheduleSlice';

interface AgendaMessageProps {
  group: AgendaGroup;
  days: readonly string[];
  /** Also tells that the days are free, once that is known. */
  tellsFree?: boolean;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ area: { flexGrow: 1, justifyContent: 'center', minHeight: dimensions.size_160 } });

/** Says why days have no slots. */
export function AgendaMessage({ group, days, tellsFree }: AgendaMessageProps) {
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  const [isWaiting, setIsWaiting] = useState(false);
  // The selector returns a plain string, so other changes in the store cause no new render. One
  // failed month outweighs another that is still awaited. A month once known counts as known even
  // when a later request for it fails.
  const state = useAppSelector(({ schedule }) => {
    const { months } = agendaOf(schedule, group);
    const unknown = days.map(monthOf).filter((month) => !months[month]?.isKnown);
    if (unknown.length === 0) return 'free';
    return unknown.some((month) => months[month]?.isFailed) ? 'failed' : 'awaited';
  });
  // 'free' only means that all the months are known; the days may well have slots. A caller that
  // can show slots beside this message therefore leaves out tellsFree and gets nothing here.
  if (state === 'free') return tellsFree && <ErrorMessage title={t('schedule_empty')} style={styles.area} />;
  return (
    <View style={styles.area}>
      {/* The agenda asks by itself when the connection is back. */}
      {!isConnected && <ConnectionErrorMessage setLoading={setIsWaiting} />}
      {isConnected && state === 'failed' && <ServiceErrorMessage />}
      {isWaiting && <Loading />}
    </View>
  );
}
