/*
 * Supplies the tabs under a research call: its description, its requirements and its
 * incompatibilities. Each tab turns the call into a list of rows, which is either one card of text
 * or empty. Only the description passes a link along, to the place where the call was published.
 */
import { StyleSheet, Text, View } from 'react-native';
import { parseUrl } from '../../../../core/DateUtils';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { LinkButton } from '../../../../ui/buttons/LinkButton';
import { Card } from '../../../../ui/cards/Card';
import type { DetailTab } from '../../shared/TabbedDetail';
import type { ResearchCall } from '../ResearchAnnouncementsApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { margin: dimensions.margin_m },
    text: { ...fonts.regular, color: colors.general_1 },
    link: { marginTop: dimensions.margin_m },
  });

/**
 * The link button appears only for an address that isn't empty, so parseUrl never gets null or ''
 * from here.
 */
function CallText({ text, link }: { text: string; link?: string | null }) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.card}>
      <Card>
        <Text style={styles.text}>{text}</Text>
        {!!link && (
          <LinkButton
            icon={images.link}
            label={t('announcements_link_button')}
            link={parseUrl(link)}
            style={styles.link}
          />
        )}
      </Card>
    </View>
  );
}

/**
 * The text decides whether there is a row at all: without it the result is an empty list, even if
 * a link was given. The key is there because React expects one on elements in an array.
 */
const rowsOf = (text: string | null | undefined, link?: string | null) =>
  text ? [<CallText key="text" text={text} link={link} />] : [];

export const AnnouncementDetailTabs: readonly DetailTab<ResearchCall>[] = [
  {
    name: 'announcements_tags_description',
    // The inner rowsOf is the function above, not this property; an arrow function in an object
    // literal doesn't bind the property's name.
    rowsOf: ({ descripcion_convocatoria, referencia_web }) => rowsOf(descripcion_convocatoria, referencia_web),
  },
  {
    name: 'announcements_tags_requirements',
    rowsOf: ({ requisito_convocatoria }) => rowsOf(requisito_convocatoria),
  },
  {
    name: 'announcements_tags_incompatibilities',
    rowsOf: ({ incompatibilidad_convocatoria }) => rowsOf(incompatibilidad_convocatoria),
  },
];
