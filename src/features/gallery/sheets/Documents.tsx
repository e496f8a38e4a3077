/*
 * Lists the entries of the legalDocuments table for the current language, one row each, and shows
 * a whole terms screen below. Pressing a row pushes PDFViewer with the source of that entry.
 */
import { View } from 'react-native';
import { push } from '@/navigation/go';
import { mapLegal } from '@/shared/texts/legal';
import { useLanguage, useText } from '@/store/hooks';
import { Card } from '@/ui/Card';
import { legalDocuments } from '@/ui/documents/legalDocuments';
import { SevenElevenTermsScreen } from '@/ui/documents/SevenElevenTermsScreen';
import { Row } from '@/ui/Row';
import { screenHeight, size } from '@/ui/theme';
import { Part } from '../Part';

/** Every legal document and manual opens from here, in the chosen language. */
export default function Documents() {
  const t = useText();
  // Read again on each render, so another language swaps the sources behind the rows. The key is
  // the title; the note appears only for keys that mapLegal has too, and the others still open
  // without one. Position decides the last row: of five, the one at index 4.
  const documents = Object.entries(legalDocuments[useLanguage()]);
  return (
    <>
      <Part name="legalDocuments">
        <Card style={{ paddingVertical: size(8) }}>
          {documents.map(([key, source], index) => (
            <Row
              key={key}
              icon="paper"
              title={key}
              note={key in mapLegal ? t(mapLegal[key as keyof typeof mapLegal]) : undefined}
              last={index === documents.length - 1}
              onPress={() => push('PDFViewer', { source })}
            />
          ))}
        </Card>
      </Part>
      <Part name="SevenElevenTermsScreen">
        <View style={{ height: screenHeight, marginHorizontal: size(-24) }}>
          <SevenElevenTermsScreen />
        </View>
      </Part>
    </>
  );
}
