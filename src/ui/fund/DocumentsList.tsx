import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { mapFundInfo } from '@/shared/texts/funds';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import type { DocumentSource } from '../documents/legalDocuments';
import { Icon } from '../Icon';
import { TapArea } from '../TapArea';
import { size, tone } from '../theme';

export interface DocumentItem {
  id: number;
  title: string;
  /** The address of a PDF. */
  uri?: string;
  /** A file of the app, where there is no address. */
  source?: DocumentSource;
}

/** The three that every fund has. */
export function useFundDocuments(fund: Fund): DocumentItem[] {
  const t = useText();
  return [
    { id: 1, title: t(mapFundInfo.fundInfo_prospectus), uri: fund.prospectus_url },
    { id: 2, title: t(mapFundInfo.fundInfo_fundFactSheet), uri: fund.fund_fact_sheet_url },
    { id: 3, title: t(mapFundInfo.fundInfo_productHighlight), uri: fund.product_highlight_sheet_url },
  ];
}

/** Each row opens a document. */
export const DocumentsList = ({ documentsList }: { documentsList: readonly DocumentItem[] }) => (
  <View>
    {documentsList.map(({ id, title, uri, source }) => (
      <TapArea
        key={id}
        onPress={() => push('PDFViewer', uri ? { uri } : { source })}
        style={(pressed) => [styles.row, pressed && styles.pressed]}
      >
        <View style={styles.icon}>
          <Icon name="paper" size={size(32)} color={tone.blue} />
        </View>
        <AppText type="b16" style={styles.title}>
          {title}
        </AppText>
      </TapArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(16), minHeight: size(56) },
  pressed: { opacity: 0.5 },
  /** The line of the icon, not its box, stands at the column. */
  icon: { marginLeft: size(-6) },
  title: { flex: 1 },
});
