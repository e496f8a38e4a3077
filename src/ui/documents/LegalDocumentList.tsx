/*
 * Lists the legal documents as numbered rows and opens the tapped one on the `AboutPdf` page, with
 * its translated title.
 */
import { View } from 'react-native';
import { go } from '@/navigation/go';
import { mapLegal } from '@/shared/texts/legal';
import { useText } from '@/store/hooks';
import { Row } from '../Row';
import { size } from '../theme';

/**
 * The order here gives the rows their numbers. Each key must also exist in `mapLegal` for the
 * title and in `legalDocuments` for the file.
 */
const documents = ['disclaimer', 'investmentGuide', 'ltfRMF', 'suitabilityDisclaimer', 'privacyNotice'] as const;
export type LegalDocument = (typeof documents)[number];

/** What everybody agrees to who opens an account, on blue. Each opens by itself. */
export function LegalDocumentList({ onPress }: { onPress?: (document: LegalDocument) => void }) {
  const t = useText();
  // The caller hears of the tap before the page changes. No `frome` is passed, so `AboutPdf` takes
  // the name as a key.
  const open = (documentName: LegalDocument) => {
    onPress?.(documentName);
    go('AboutPdf', { documentName, name: t(mapLegal[documentName]) });
  };
  return (
    <View style={{ marginTop: size(8) }}>
      {documents.map((name, index) => (
        <Row
          key={name}
          onBlue
          number={index + 1}
          title={t(mapLegal[name])}
          last={index === documents.length - 1}
          onPress={() => open(name)}
        />
      ))}
    </View>
  );
}
