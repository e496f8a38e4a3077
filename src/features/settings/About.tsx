import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { mapLegal } from '@/shared/texts/legal';
import { useText } from '@/store/hooks';
import { MenuPage } from '@/ui/MenuPage';
import { Row } from '@/ui/Row';

/** Leads to what there is to read about the company. */
export default function About({ route: { params } }: PageProps<{ headerTitle: string }>) {
  const t = useText();
  const name = t(mapLegal.aboutTorvik);
  return (
    <MenuPage title={params?.headerTitle ?? ''}>
      <Row onBlue title={name} onPress={() => go('AboutPdf', { documentName: 'aboutTorvik', name })} />
    </MenuPage>
  );
}
