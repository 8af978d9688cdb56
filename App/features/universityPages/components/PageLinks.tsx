/*
 * Draws the links that close a calendar or academic offer page: a button for the page's own link,
 * then a download button per file that has an address. Without link or files an empty container
 * remains.
 */
import { StyleSheet, View } from 'react-native';
import { parseFileName } from '../../../core/DateUtils';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { DownloadButton } from '../../../ui/buttons/DownloadButton';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import type { PageWithFiles } from '../UniversityPagesApi';

interface PageLinksProps {
  page: PageWithFiles;
  linkLabel: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ links: { alignItems: 'flex-start', gap: dimensions.margin_m, marginTop: dimensions.margin_m } });

/** What one can read on from a page: the page that it links to, and its files. */
export function PageLinks({ page: { link, files = [] }, linkLabel }: PageLinksProps) {
  const styles = useStyles(getStyles);
  // `!!` matters for empty strings, which React Native can't draw outside a `Text`. A file whose
  // name is null or empty is labelled with what `parseFileName` makes of its address.
  return (
    <View style={styles.links}>
      {!!link && <LinkButton link={link} label={linkLabel} />}
      {files.map(
        ({ name, file_pdf }) =>
          !!file_pdf && (
            <DownloadButton
              key={`${name} ${file_pdf}`}
              downloadData={file_pdf}
              label={name || parseFileName(file_pdf)}
            />
          ),
      )}
    </View>
  );
}
