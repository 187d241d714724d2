import { useId, useState } from 'react';
import { Button } from '../../../components/button.tsx';
import { Checkbox } from '../../../components/checkbox.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import type { GeneratorChoice } from '../presenters/use-secret-generator.ts';

const CLASSES = [
  ['uppercase', 'A–Z'],
  ['lowercase', 'a–z'],
  ['numbers', '2–9'],
  ['symbols', '!@#'],
] as const;

interface GeneratorOptionsProps {
  readonly options: GeneratorChoice;
  readonly onChange: (options: GeneratorChoice) => void;
}

/** What a generated password is made of, folded away until somebody wants another kind. */
export function GeneratorOptions({ options, onChange }: GeneratorOptionsProps) {
  const [isOpen, setOpen] = useState(false);
  const bodyId = useId();
  return (
    <div className="generatorOptions">
      <Button
        variant="link"
        size="sm"
        aria-expanded={isOpen}
        aria-controls={bodyId}
        onClick={() => setOpen(!isOpen)}
      >
        {isOpen ? 'Hide generator options' : 'Generator options'}
      </Button>
      <div id={bodyId} hidden={!isOpen}>
        <TextInput
          label="Length"
          type="number"
          min={12}
          max={128}
          value={options.length}
          onChange={(change) => onChange({ ...options, length: change.target.value })}
        />
        {CLASSES.map(([key, label]) => (
          <Checkbox
            key={key}
            checked={options[key]}
            onChange={(isOn) => onChange({ ...options, [key]: isOn })}
          >
            {label}
          </Checkbox>
        ))}
      </div>
    </div>
  );
}
