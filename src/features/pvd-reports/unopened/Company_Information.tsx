/*
 * Puts the shared CompanyInformation on a titled grey page; it takes no params and asks for no
 * data itself, so what is shown rests with that component.
 */
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { GreyPage } from '@/ui/GreyPage';
import { CompanyInformation } from '@/ui/pvd/CompanyInformation';
import { size } from '@/ui/theme';

const texts = textTable({ title: ['Company Information', 'ข้อมูลบริษัท'] });

/** The member's employer on a page of its own. */
export default function Company_Information() {
  const t = useText();
  return (
    <GreyPage title={t(texts.title)} style={{ paddingTop: size(8) }}>
      <CompanyInformation />
    </GreyPage>
  );
}
