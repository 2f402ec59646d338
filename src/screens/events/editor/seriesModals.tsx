import { useState } from 'react';
import type { RecurringModifyType } from '@/api/EventRecord';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { RadioButton } from '@/ui/fields/RadioButton';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

interface ScopeProps {
  /** A changed rule can't be for a single date. */
  rRulesChanged: boolean;
  onSelect: (scope: RecurringModifyType) => void;
}

/** Asks which dates of a series are meant. */
function Scope({ rRulesChanged, onSelect }: ScopeProps) {
  const { rrEventLabels: texts, btn } = useLanguage();
  const [scope, setScope] = useState<RecurringModifyType | undefined>(rRulesChanged ? undefined : 'single');
  const row = (value: RecurringModifyType, label: string) => <RadioButton item={{ label, value }} checked={scope === value} onChange={setScope} />;
  return (
    <>
      <RadioGroup label={texts.editLabel} className="mb-4">
        {!rRulesChanged && row('single', texts.thisDate)}
        {row('following', texts.thisDateAndFollowing)}
        {row('all', texts.allDates)}
      </RadioGroup>
      <ButtonBackground label={btn.saveBtn} disabled={scope === undefined} onPress={() => scope && onSelect(scope)} />
    </>
  );
}

/** Asks about a changed rule. */
export function UpdateRRModal({ onSelect, onClose }: Pick<ScopeProps, 'onSelect'> & { onClose: () => void }) {
  const { rrEventLabels } = useLanguage();
  return (
    <AlertModal showModal showCloseBtn message={rrEventLabels.editLabel} modalHandler={onClose}>
      <Scope rRulesChanged onSelect={onSelect} />
    </AlertModal>
  );
}

export interface Removal {
  /** Missing for a single event. */
  scope?: RecurringModifyType;
  /** The participants are told. */
  notify: boolean;
}

interface RemoveProps {
  /** How many have registered. */
  isEventHaveMembers: number;
  isSeries: boolean;
  rRulesChanged: boolean;
  onSelect: (removal: Removal) => void;
  onClose: () => void;
}

export function RemoveEventModal({ isEventHaveMembers, isSeries, rRulesChanged, onSelect, onClose }: RemoveProps) {
  const { btn, eventLabels: { cancelModal, deleteEventTitle, deleteEventLabel } } = useLanguage();
  const [notify, setNotify] = useState(false);
  const [title, message] = isEventHaveMembers ? [cancelModal.title, cancelModal.message] : [deleteEventTitle, deleteEventLabel];
  const remove = () => onSelect({ notify });
  const row = (value: boolean, label: string) => <RadioButton item={{ label, value }} checked={notify === value} onChange={setNotify} />;

  return (
    <AlertModal showModal showCloseBtn modalTitle={title} message={message} modalHandler={onClose}>
      {isSeries ? (
        <Scope rRulesChanged={rRulesChanged} onSelect={(scope) => onSelect({ scope, notify: false })} />
      ) : isEventHaveMembers ? (
        <>
          <RadioGroup label={message} className="mb-4">
            {row(false, cancelModal.optionNone)}
            {row(true, cancelModal.optionAll)}
          </RadioGroup>
          <ButtonBackground label={notify ? btn.cancel2 : btn.clearBtn} onPress={remove} />
        </>
      ) : (
        <ButtonBackground label={btn.ok} buttonWidth={200} containerStyle={{ alignSelf: 'center' }} onPress={remove} />
      )}
    </AlertModal>
  );
}
