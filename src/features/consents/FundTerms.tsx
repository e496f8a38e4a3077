import { back } from '@/navigation/go';
import { useText } from '@/store/hooks';
import { BluePage } from '@/ui/BluePage';
import { LegalDocumentList } from '@/ui/documents/LegalDocumentList';

const title = { english: 'Please read our terms and\nconditions', thai: 'ข้อกำหนดและเงื่อนไข' };

/** The documents of the funds, to read once more. */
export default function FundTerms() {
  const t = useText();
  return (
    <BluePage title={t(title)} leave={{ onPress: back }}>
      <LegalDocumentList />
    </BluePage>
  );
}
