/*
 * Lays out a card with a status, a title, a subtitle and facts, and below them a footer for
 * asking. The caller decides by what it passes: the footer appears only with buttons or a request
 * handler, and the arrow only with a handler for the card itself. A title that is plain text is
 * also handed to the footer's buttons as their subject, through context.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import { CardBody } from '../../../ui/cards/CardBody';
import { CardTitle } from '../../../ui/cards/CardTitle';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';

interface RequestCardProps {
  /** Above the title. */
  status?: ReactNode;
  /**
   * Text is worth preferring: any other node is drawn the same way, but leaves the footer's
   * buttons without a subject. Without a title the brand line goes too.
   */
  title?: ReactNode;
  /**
   * Left out when empty, and also when it is the number 0.
   */
  subtitle?: string | number | null;
  /** The facts. */
  children: ReactNode;
  /**
   * Opens the details; the body of the card takes the press, not the footer.
   */
  onPress?: () => void;
  /** Absent when it has been asked for. */
  onPressRequest?: () => void;
  /** It can't be asked for until something else is answered. */
  isWaiting?: boolean;
  /** Buttons in place of the one that asks for it. */
  buttons?: ReactNode;
  testID: string;
  /**
   * Goes to the built-in request button, so it has no effect when `buttons` replaces that one.
   */
  requestTestID?: string;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { padding: 0 },
    line: { marginBottom: dimensions.margin_s },
    subtitle: { ...fonts.regular, color: colors.general_2 },
    facts: { gap: dimensions.margin_s, marginTop: dimensions.margin_s },
    footer: {
      alignItems: 'center',
      marginHorizontal: dimensions.margin_m,
      borderTopWidth: dimensions.border_s,
      borderTopColor: colors.general_3,
    },
    request: { padding: dimensions.margin_m },
  });

/** Something that a person can ask for. */
export function RequestCard({
  status,
  title,
  subtitle,
  children,
  onPress,
  onPressRequest,
  isWaiting,
  buttons,
  testID,
  requestTestID,
}: RequestCardProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID={testID}>
      <CardBody onPress={onPress}>
        {status}
        <CardTitle hasArrow={!!onPress}>{title}</CardTitle>
        {!!title && <BrandLineIcon style={styles.line} />}
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
        <View style={styles.facts}>{children}</View>
      </CardBody>
      {(buttons || onPressRequest) && (
        <ActionSubject value={typeof title === 'string' ? title : undefined}>
          <View style={styles.footer}>
            {buttons ?? (
              <Button
                icon={images.edit}
                iconSize={dimensions.icon_size_small}
                label={t('request_button')}
                onPress={onPressRequest}
                disabled={isWaiting}
                style={styles.request}
                testID={requestTestID}
              />
            )}
          </View>
        </ActionSubject>
      )}
    </Card>
  );
}
