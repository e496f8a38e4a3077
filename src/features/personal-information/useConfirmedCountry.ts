import { useState } from 'react';
import { isThai } from '@/shared/addresses';
import type { Entry } from '@/shared/fieldDefinition';
import { useAppSelector } from '@/store/hooks';

/** Before something is saved with another country than Thailand, the customer is asked whether they mean it. */
export function useConfirmedCountry(country: Entry | null, save: () => void) {
  const [visible, setVisible] = useState(false);
  const countries = useAppSelector(({ editReducer }) => editReducer.countries);
  return {
    ask: () => (isThai({ country }) ? save() : setVisible(true)),
    question: {
      about: 'country' as const,
      visible,
      name: countries.find(({ code }) => code === country?.code)?.name ?? country?.value ?? '',
      onConfirm() {
        setVisible(false);
        save();
      },
      onCancel: () => setVisible(false),
    },
  };
}
