/*
 * Chooses between a horizontal row of figures and a single line of text. The stored `list` makes
 * that choice, while `data` is what the card draws, so a widget may show something nested inside
 * its list.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useIsConnected } from '../../../../core/config/useIsConnected';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { HorizontalListCard } from '../../../../ui/cards/HorizontalListCard';
import type { StoredList } from '../../../shared/lists/storedList';

interface WidgetFiguresProps<Item> {
  list: StoredList<unknown>;
  /** What is shown of the list. */
  data: readonly Item[] | null;
  renderItem: ComponentType<{ data: Item }>;
  minHeight: number;
  label: string;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    message: { ...fonts.regular, color: colors.general_1, marginHorizontal: dimensions.margin_m },
  });

/** Figures of a home widget side by side, or what is told in their place. */
export function WidgetFigures<Item>({ list, ...figures }: WidgetFiguresProps<Item>) {
  const styles = useStyles(getStyles);
  const isConnected = useIsConnected();
  const { newPage, isServiceError } = list;
  // Loading means that an answer can still come: offline, or after a service error, nothing is
  // awaited and a message takes its place.
  const isAwaited = isConnected && !newPage && !isServiceError;
  // Figures already held win over errors, so they stay on screen when the connection drops or a
  // later request fails.
  if (isAwaited || newPage?.length) return <HorizontalListCard {...figures} loading={isAwaited} />;
  const problem = isServiceError ? 'service_error_description' : 'data_empty';
  return <Text style={styles.message}>{t(isConnected ? problem : 'connection_error')}</Text>;
}
