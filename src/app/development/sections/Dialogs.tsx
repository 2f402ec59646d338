/*
 * Opens the app's dialogs, menus, messages and toasts from a column of buttons. They are reached
 * in three ways: some are rendered here and follow the shown state, messages go through the store
 * with showResponse, and confirm and showToast are plain calls without an element in this tree.
 * The results of confirm and of the menu end up in the section's caption.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { longWord, State } from '@/app/development/State';
import { theme } from '@/platform/config';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { BottomSheetWrapper } from '@/ui/dialogs/BottomSheetWrapper';
import { confirm } from '@/ui/dialogs/confirm';
import { DataModal } from '@/ui/dialogs/DataModal';
import { Modal } from '@/ui/dialogs/Modal';
import { showToast } from '@/ui/dialogs/showToast';
import { Input } from '@/ui/fields/Input';
import { Icon } from '@/ui/icons/Icon';
import { wholeList } from '@/ui/lists/wholeList';
import { UserListItem } from '@/ui/people/UserListItem';
import { Button } from '@/ui/press/Button';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

const sentence = 'Der Gruppenchat und alle seine Beiträge werden für alle Mitglieder gelöscht. Das lässt sich nicht rückgängig machen.';

/**
 * The rows only hand a word to onChoice; what a choice means is left to the parent.
 */
function Menu({ onChoice }: { onChoice: (choice: string) => void }) {
  // Modal and Button get other names here because this module already imports components called
  // that.
  const { Trigger, Modal: Panel, Section, Separator, Button: Row, BoxContainer, BoxButton } = BottomSheetWrapper;
  // One element serves four rows, which is fine since React elements are never changed. The row
  // for deleting has its own, in the error colour.
  const icon = <Icon name="check" color={theme.BUTTON_PRIMARY} />;
  return (
    <BottomSheetWrapper entry="chat">
      <Trigger hasText>
        <Text className="text-center font-medium text-sm text-button">Menü öffnen</Text>
      </Trigger>
      <Panel>
        <BoxContainer>
          <BoxButton label="Oben anpinnen" icon={icon} onPress={() => onChoice('oben')} />
          <BoxButton label={`Im Bereich ${longWord} anpinnen`} icon={icon} onPress={() => onChoice('Bereich')} />
        </BoxContainer>
        <Section>
          <Row label="Bearbeiten" icon={icon} onPress={() => onChoice('bearbeiten')} />
          <Separator />
          <Row label="Für Gäste sichtbar machen" icon={icon} onPress={() => onChoice('Gäste')} />
          <Separator />
          <Row label="Löschen" icon={<Icon name="close" color={theme.ERROR_PRIMARY} />} onPress={() => onChoice('löschen')} />
        </Section>
      </Panel>
    </BottomSheetWrapper>
  );
}

export function Dialogs() {
  const dispatch = useAppDispatch();
  // Names the open local dialog, or is empty for none, so at most one of them is open at a time.
  // The values are plain strings: a misspelt one would compile and open nothing.
  const [shown, setShown] = useState('');
  // Kept here and not in the dialog, so a typed name is still there when the dialog is opened
  // again; close resets only shown.
  const [text, setText] = useState('');
  const [answer, setAnswer] = useState('');
  // Also handed to the button in the message with options. There it has no visible effect, as that
  // message lives in the store and stays until its own closing button is pressed.
  const close = () => setShown('');
  // String matters here: a refusal becomes the text 'false' and is shown, while a bare false would
  // make the caption fall back to 'none'.
  const ask = async () => setAnswer(String(await confirm({ title: 'Gruppenchat löschen?', message: sentence })));

  // The first message holds a date with a time, which the message dialog prints in bold, and an
  // address for it to link. DataModal is mounted only while it is wanted, whereas AlertModal and
  // Modal stay in the tree and are told by a flag. The thirty answers make the content of Modal
  // long.
  return (
    <>
      <State name={`Dialogs and menus. Last answer: ${answer || 'none'}`}>
        <Button label="AlertModal" onPress={() => setShown('alert')} />
        <Button label="AlertModal with a field" onPress={() => setShown('field')} />
        <Button label="Modal" onPress={() => setShown('modal')} />
        <Button label="DataModal" onPress={() => setShown('people')} />
        <Button label="Message" onPress={() => dispatch(showResponse({ message: 'Bitte bis 24.12.2026 18:00 bestätigen: https://example.org/termin.' }))} />
        <Button
          label="Message with options"
          onPress={() => dispatch(showResponse({ title: 'Wirklich löschen?', message: sentence, options: [<ButtonBackground key="yes" label="Löschen" onPress={close} />] }))}
        />
        <Button label="confirm()" onPress={ask} />
        <Button label="Notice" onPress={() => showToast({ type: 'success', text: 'Änderungen gespeichert!' })} />
        <Menu onChoice={setAnswer} />
      </State>

      <AlertModal showModal={shown === 'alert'} modalHandler={close} modalTitle={`${longWord} löschen?`} message={sentence} showCloseBtn>
        <ButtonBackground label="Ja, löschen" onPress={close} />
        <ButtonBackground label="Abbrechen" background={theme.BUTTON_SECONDARY} onPress={close} />
      </AlertModal>
      <AlertModal showModal={shown === 'field'} modalHandler={close} message="Wie soll der Ordner heißen?">
        <Input placeholder="Name" value={text} onChangeText={setText} />
        <ButtonBackground label="Anlegen" disabled={text === ''} onPress={close} containerStyle={{ marginTop: 20 }} />
      </AlertModal>
      {shown === 'people' && (
        <DataModal
          modalTitle="Likes (3)"
          modalHandler={close}
          list={wholeList(['Anna Müller', 'Bert Özdemir-Lindqvist', `Ümit ${longWord}`])}
          expected={3}
          keyOf={(name) => name}
          renderItem={(name) => <UserListItem name={name} lines={['Berlin']} />}
        />
      )}
      <Modal isOpen={shown === 'modal'} handleClose={close} modalTitle="Abgegebene Stimmen" message={sentence}>
        <Button label="Notice of an error" onPress={() => showToast({ type: 'error', text: `Höchstens drei Mitglieder der ${longWord}` })} />
        {Array.from({ length: 30 }, (_, index) => (
          <Text key={index} className="py-2 font-regular text-base text-text">
            Antwort {index + 1}
          </Text>
        ))}
      </Modal>
    </>
  );
}
