/*
 * Asks for the download of an economic report, on one project or on all. The kind picks the title
 * and the setting, and the setting tells whether the download is a high demand one. A press sends
 * all this to the downloads slice with the button's index, and the same index is looked for there
 * to show the button as loading.
 */
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector } from '../../../../core/store/hooks';
import { SituationButtonHD } from '../../../../ui/buttons/SituationButtonHD';
import DownloadsActions from '../../../shared/downloads/downloadsSlice';
import type { ReportParameters } from '../SituationFundsApi';

/** What each report is called, and which setting tells whether it is prepared for later. */
const REPORTS = {
  project: { title: 'situation_funds_economic_proyect', setting: 'useReportProject' },
  all: { title: 'high_demand_download_situation_funds_title', setting: 'economic_situation' },
} as const;

interface ReportButtonProps {
  kind: keyof typeof REPORTS;
  parameters: ReportParameters;
  /** Tells the buttons of a screen apart. */
  index: number | string;
  label?: string;
}

/** Opens an economic report, or has it prepared. */
export function ReportButton({ kind, parameters, index, label }: ReportButtonProps) {
  const dispatch = useAppDispatch();
  const { title, setting } = REPORTS[kind];
  const isHighDownload = useAppSelector(({ config }) => config.appConfig?.downloadTypes?.[setting] === 'high');
  // Rows pass their number and the report on all projects passes 'REPORT', so one does not show
  // the other as loading.
  const isAsked = useAppSelector(({ downloads }) => downloads.asked.some((document) => document.index === index));
  const { nombre_archivo: nombre, content_type } = parameters;
  // parametros takes the whole parameters object, not the field of the same name inside it, so the
  // file name and content type travel both beside it and within it.
  const report = { nombre, content_type, parametros: parameters };
  return (
    <SituationButtonHD
      label={label}
      loading={isAsked}
      isHighDownload={isHighDownload}
      onPress={() =>
        dispatch(
          DownloadsActions.downloadWaitingFileRequest(
            report,
            'INVESTIGATION',
            undefined,
            undefined,
            t(title),
            isHighDownload,
            index,
          ),
        )
      }
    />
  );
}
