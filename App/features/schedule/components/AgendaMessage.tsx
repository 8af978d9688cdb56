import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import type { DayState } from '../useAgenda';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ area: { flexGrow: 1, justifyContent: 'center', minHeight: dimensions.size_160 } });

/** Says why there are no slots. */
export function AgendaMessage({ state }: { state: DayState }) {
  const styles = useStyles(getStyles);
  const [isWaiting, setIsWaiting] = useState(false);
  return (
    <View style={styles.area}>
      {state === 'empty' && <ErrorMessage title={t('schedule_empty')} />}
      {state === 'failed' && <ServiceErrorMessage />}
      {/* The agenda asks by itself when the connection is back. */}
      {state === 'offline' && <ConnectionErrorMessage setLoading={setIsWaiting} />}
      {(state === 'loading' || isWaiting) && <Loading />}
    </View>
  );
}
