/*
 * Draws an eye button that opens a sheet with the projects of a record. The button and its sheet
 * are rendered side by side and joined by a ref: a press calls open on the handle that the sheet
 * publishes.
 */
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Button } from '../../../ui/buttons/Button';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import type { ProjectReference } from '../lookups/ConfigInvestigationApi';
import { ResearchProjectModal } from './ResearchProjectModal';

interface ResearchProjectButtonProps {
  projects: readonly ProjectReference[];
  style?: StyleProp<ViewStyle>;
}

/** Shows more about the projects of a record. */
export function ResearchProjectButton({ projects, style }: ResearchProjectButtonProps) {
  const { images } = useTheme().theme;
  const sheet = useRef<Pick<BottomModalHandle, 'open'>>(null);
  // Projects without a name are left out of the spoken label, so "A", null and "B" are read as "A,
  // B". The sheet still gets the whole list.
  const names = projects.map(({ nombre_proyecto }) => nombre_proyecto).filter(Boolean);
  return (
    <>
      <Button
        icon={images.eye}
        accessibityText={`${t('contracts_project')}: ${names.join(', ')}`}
        onPress={() => sheet.current?.open()}
        style={style}
      />
      <ResearchProjectModal ref={sheet} projects={projects} />
    </>
  );
}
