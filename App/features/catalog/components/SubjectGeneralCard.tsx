/*
 * Draws the main facts of a subject in one of two forms, and the presence of onPress decides
 * between them. With it the card is an entry of a list: pressable, with an arrow, the places where
 * the subject is taught and a shortened description. Without it the card is the head of a screen,
 * with a larger title and neither places nor description. Both forms share the row of facts and
 * the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { writeCount } from '../../../core/i18n/numbers';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { SubjectTitle } from '../../shared/academic/SubjectTitle';
import type { CatalogSubject } from '../SubjectsCatalogApi';

interface SubjectGeneralCardProps {
  data: CatalogSubject;
  /** Without it the card heads the subject's own screen, which tells the rest elsewhere. */
  onPress?: () => void;
  showStudyPlan?: boolean;
  /** Stands under the facts. */
  children?: ReactNode;
}

/**
 * Counts lines as drawn on the screen, so a longer description is cut there and not in the data.
 */
const MAX_LINES = 5;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    head: { marginVertical: dimensions.margin_m },
    headTitle: fonts.roboto_medium_18,
    places: { ...fonts.regular, color: colors.general_1, marginBottom: dimensions.margin_s },
    text: { ...fonts.small, color: colors.general_2 },
    facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: dimensions.margin_s / 2 },
    description: { marginTop: dimensions.margin_s },
  });

/** The back end writes the code behind the name: "Genetics [26012]". */
function splitName(text?: string | null) {
  // "Genetics [26012]" gives the name "Genetics" and the code "26012", and the blanks between them
  // belong to neither. Text without brackets at its end, or with nothing between them, as in
  // "Genetics []", stays whole as the name and brings no code. A null text is matched as an empty
  // one, so the pattern fails and null is handed on.
  const [, name, code] = /^([^[]*?)\s*\[(.*)\]\s*$/.exec(text ?? '') ?? [];
  return code ? { nombre_asignatura: name, identificador_asignatura: code } : { nombre_asignatura: text };
}

export function SubjectGeneralCard({ data, onPress, showStudyPlan, children }: SubjectGeneralCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { nombre_programa, centers, periodo_academico, creditos, tipo_asignatura, descripcion_asignatura } = data;
  // Undefined on the head card, so its facts get no style from here.
  const textStyle = onPress && styles.text;
  // With showStudyPlan off and the centers A and B, the list is first false, A, B once flattened,
  // and the filter then leaves A and B, each on a line of its own. Flattening also lets a single
  // value of centers pass.
  const places = [showStudyPlan && nombre_programa, centers].flat().filter(Boolean);
  return (
    <Card
      onPress={onPress}
      showArrowIcon={!!onPress}
      style={[styles.card, !onPress && styles.head]}
      testID="SubjectGeneralCard"
    >
      <SubjectTitle subject={splitName(data.nombre_asignatura)} style={!onPress && styles.headTitle} />
      <BrandLineIcon />
      {!!onPress && places.length > 0 && <Text style={styles.places}>{places.join('\n')}</Text>}
      <View style={styles.facts}>
        {!!periodo_academico && <IconTextItem icon={images.sandClock} text={periodo_academico} textStyle={textStyle} />}
        {!!creditos && creditos !== '0' && (
          <IconTextItem
            icon={images.clipboard}
            text={writeCount(creditos, 'subject_catalog_credits')}
            textStyle={textStyle}
          />
        )}
        {!!tipo_asignatura && <IconTextItem icon={images.user} text={tipo_asignatura} textStyle={textStyle} />}
      </View>
      {children}
      {!!onPress && !!descripcion_asignatura && (
        <Text style={[styles.text, styles.description]} numberOfLines={MAX_LINES}>
          {descripcion_asignatura}
        </Text>
      )}
    </Card>
  );
}
