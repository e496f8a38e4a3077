import { back } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { CompanyInformation } from '@/ui/pvd/CompanyInformation';
import { Screen } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

const texts = textTable({ title: ['Company Information', 'ข้อมูลบริษัท'] });

/** The member's employer on a page of its own. */
export default function Company_Information() {
  const t = useText();
  return (
    <Screen
      header={
        <Header
          stepBarEnabled={false}
          color={tone.ink}
          titleColor={tone.deep}
          headerTitle={t(texts.title)}
          onLeftPress={back}
        />
      }
      style={{ paddingTop: size(8), paddingHorizontal: '6.5%' }}
    >
      <CompanyInformation />
    </Screen>
  );
}
