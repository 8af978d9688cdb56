/*
 * Frames the content that belongs to a subject in a card, under the subject's title and a brand
 * line. The subject's name is also put into the `ActionSubject` context for the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { SubjectTitle, type SubjectTitleProps } from './SubjectTitle';

/**
 * The subject's type is taken from the title component, so the two can't drift apart.
 */
interface SubjectPanelProps extends Pick<SubjectTitleProps, 'subject'> {
  /** What the list tells of the subject: its groups, its people. */
  children: ReactNode;
  testID?: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 } });

/** A subject in a list of what belongs to it. */
export function SubjectPanel({ subject, children, testID }: SubjectPanelProps) {
  const styles = useStyles(getStyles);
  // `GroupRow` reads this context and adds its activity and group name, so the order runs from
  // subject to group.
  return (
    <Card containerStyle={styles.card} testID={testID}>
      <SubjectTitle subject={subject} />
      <BrandLineIcon />
      <ActionSubject value={subject.nombre_asignatura}>{children}</ActionSubject>
    </Card>
  );
}
