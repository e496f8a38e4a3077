import { fieldTexts } from '@/shared/texts/fields';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '../Dialog';
import { Icon } from '../Icon';
import { PrimaryButton } from '../PrimaryButton';
import { size, tone } from '../theme';

const texts = textTable({
  nationality: ['You are choosing\nanother nationality', 'คุณกำลังเลือกสัญชาติอื่น'],
  chosenNationality: ['Your chosen nationality is ', 'เนื่องจาก คุณเลือกสัญชาติเป็น '],
  confirmNationality: ['\nPlease confirm', '\nกรุณากดตกลง เพื่อยืนยันสัญชาติที่คุณเลือก'],
  country: ['You are choosing\nanother country', 'คุณกำลังเลือกประเทศอื่น'],
  chosenCountry: ['Your chosen country is ', 'เนื่องจาก คุณเลือกประเทศเป็น '],
  confirmCountry: ['\nPlease confirm', '\nกรุณากดตกลง เพื่อยืนยันประเทศที่คุณเลือก'],
  submit: ['Submit', 'ตกลง'],
});

const words = {
  nationality: [texts.nationality, texts.chosenNationality, texts.confirmNationality],
  country: [texts.country, texts.chosenCountry, texts.confirmCountry],
} as const;

interface Props {
  visible: boolean;
  /** What was chosen, as it is called in the chosen language. */
  name: string;
  about?: keyof typeof words;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Most applicants are Thai: whoever chooses something else is asked whether they mean it. */
export function NationalityConfirmModal({ visible, name, about = 'nationality', onConfirm, onCancel }: Props) {
  const t = useText();
  const [title, chosen, confirm] = words[about];
  return (
    <Dialog
      visible={visible}
      onClose={onCancel}
      picture={<Icon name="user" size={size(64)} color={tone.blue} />}
      title={t(title)}
      text={t(chosen) + name + t(confirm)}
      actions={
        <>
          <PrimaryButton content={t(texts.submit)} onPress={onConfirm} />
          <PrimaryButton kind="outline" content={t(fieldTexts.cancel)} onPress={onCancel} />
        </>
      }
    />
  );
}
