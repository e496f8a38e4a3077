import { useText } from '@/store/hooks';
import { DropDownField } from '../DropDownField';

const own = { english: '(Recommend)', thai: '(เหมาะสมกับคุณ)' };

interface Props {
  label: string;
  plans: readonly { id: number; name: string; level: number }[];
  /** The customer's risk level: plans of the same one are marked. */
  ownLevel?: number | null;
  value: number;
  onChange: (id: number, name: string) => void;
}

/** Switches between plans, and tells which of them suit the customer. */
export function PlanPicker({ label, plans, ownLevel, value, onChange }: Props) {
  const t = useText();
  return (
    <DropDownField
      label={label}
      items={plans.map(({ id, name, level }) => ({
        code: String(id),
        value: level === ownLevel ? `${name} ${t(own)}` : name,
      }))}
      value={{ code: String(value) }}
      onChange={({ code, value }) => onChange(Number(code), value)}
    />
  );
}
