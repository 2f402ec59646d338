/*
 * Shows the press controls in their states, grouped under captions that say what to look for. The
 * handlers come in two kinds: wait returns a promise that resolves after 4 seconds, so a control
 * that follows it can be seen busy, while nothing returns at once. Looks such as disabled, wrong
 * or unverified are set through props, since no state is kept here. longWord appears in labels to
 * show how they cope with a word that hardly fits a line.
 */
import { View } from 'react-native';
import { longWord, State, wait } from '@/app/development/State';
import { theme } from '@/platform/config';
import { Loader } from '@/ui/frame/Loader';
import { ActionButton } from '@/ui/press/ActionButton';
import { Badge } from '@/ui/press/Badge';
import { Button } from '@/ui/press/Button';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { EditBtn } from '@/ui/press/EditBtn';
import { IconButton } from '@/ui/press/IconButton';
import { RoundButton } from '@/ui/press/RoundButton';

/**
 * Stands in where a press is of no interest, as with the disabled buttons. It returns undefined
 * and no promise, so there is nothing to wait for.
 */
const nothing = () => undefined;

/**
 * The buttons that look like fields get value, touched and error directly, without a form behind
 * them. The unverified one carries two values: Aachen, which is in force, and a newValue still
 * waiting for review. The badges take 3, 128 and 0 to cover a short count, a wide one and the one
 * that, by its caption, draws nothing.
 */
export const Buttons = () => (
  <>
    <State name="ButtonBackground: ready, busy once pressed, off, with a long word">
      <ButtonBackground label="Speichern" onPress={wait} />
      <ButtonBackground label="Speichern" onPress={nothing} disabled />
      <ButtonBackground label={`${longWord} beantragen`} description="Dauert einen Augenblick" onPress={wait} />
      <ButtonBackground label="Abbrechen" background={theme.BUTTON_SECONDARY} onPress={nothing} />
    </State>
    <State name="Button: filled, default, secondary, text">
      <Button variant="filled" label="Anmelden" onPress={wait} />
      <Button label="Passwort vergessen" onPress={wait} />
      <Button variant="secondary" label="Antworten" onPress={wait} />
      <Button variant="text" label="Bestätigung abbrechen" onPress={wait} />
    </State>
    <State name="Button as a field: empty, filled, wrong, waiting for review, without icon">
      <Button variant="input" label="Geburtsdatum" />
      <Button variant="input" label="Geburtsdatum" value="24.12.1990" touched />
      <Button variant="input" label="Geburtsdatum" touched error="Dieses Feld wird benötigt." />
      <Button variant="input" label="Wohnort" value="Aachen" touched unverifiedFields={{ newValue: 'Garmisch-Partenkirchen' }} />
      <Button variant="input-without-icon" label="Abteilung" value={`${longWord} Nordrhein-Westfalen`} touched />
    </State>
    <State name="ActionButton: sizes and looks">
      <View className="mb-3 flex-row flex-wrap gap-3">
        <ActionButton size="sm" text="Klein" onPress={wait} />
        <ActionButton text="Mittel" onPress={wait} />
        <ActionButton variant="error" text="Löschen" onPress={wait} />
        <ActionButton variant="text" text="Nur Text" onPress={wait} />
      </View>
      <ActionButton size="lg" text="Programmpunkt hinzufügen" onPress={wait} />
    </State>
    <State name="IconButton: ready, off">
      <View className="flex-row">
        <IconButton icon="plus-circle" label="Hinzufügen" color={theme.ACTIVE_INPUT} onPress={nothing} />
        <IconButton icon="dots-horizontal" label="Mehr" color={theme.TEXT_SECONDARY} onPress={nothing} disabled />
      </View>
    </State>
    <State name="RoundButton: ready and busy once pressed, small, in another colour, off, and as EditBtn">
      <View className="flex-row gap-2">
        <RoundButton icon="plus" label="Hinzufügen" onPress={wait} />
        <RoundButton icon="close" size={30} label="Entfernen" background={theme.ERROR_PRIMARY} onPress={wait} />
        <RoundButton icon="chevron-down" size={45} label="Weiter" color={theme.BUTTON_PRIMARY} background={theme.BACKGROUND_SECONDARY} onPress={wait} />
        <RoundButton icon="plus" label="Nicht möglich" onPress={nothing} disabled />
        <EditBtn showButton editMode={false} onPress={nothing} />
      </View>
    </State>
    <State name="Badge: 3, 128, none at 0">
      <View className="flex-row gap-2">
        <Badge count={3} />
        <Badge count={128} />
        <Badge count={0} />
      </View>
    </State>
    <State name="Loader">
      <View className="h-16">
        <Loader isLoading />
      </View>
    </State>
  </>
);
