import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { showAlert } from '#/platform/alert';
import { ScrollView } from '#/platform/lists';
import { CustomModalContainer } from './CustomModalContainer';
import { commonStyles } from './commonStyles';
import {
  addEnvironmentItem,
  type EnvironmentEntry,
  getEnvironmentArrayFromStorage,
  getEnvironmentFromStorage,
  saveEnvironment,
  saveEnvironmentArray,
} from './environments';
import { t } from './strings';
import { WideButton } from './WideButton';

/** The bank environments that the app can connect to. A new choice takes effect at the next start. */
export function EnvironmentSwitcher() {
  const [selected, setSelected] = useState(getEnvironmentFromStorage);
  const [environments, setEnvironments] = useState(getEnvironmentArrayFromStorage);
  const [isAdding, setIsAdding] = useState(false);

  const choose = (name: string) => {
    if (name === selected) {
      showAlert(t('alreadySelectedEnvironment_title'), t('alreadySelectedEnvironment_description'));
      return;
    }
    const confirm = () => {
      setSelected(name);
      saveEnvironment(name);
    };
    showAlert(t('change_environment'), t('switchEnvironmentConfirmation', { value: name }), [
      { text: t('cancel') },
      { text: t('ok'), onPress: confirm },
    ]);
  };

  const add = (baseUrl: string, name: string) => {
    const list = addEnvironmentItem(environments, baseUrl, name);
    saveEnvironmentArray(list);
    setEnvironments(list);
  };

  return (
    <ScrollView contentContainerStyle={commonStyles.list}>
      <Text style={commonStyles.heading}>{t('selectEnvironment')}</Text>
      <WideButton title={t('addCustomBaseURL')} style={commonStyles.wide} onPress={() => setIsAdding(true)} />
      {environments.map(entry => (
        <Environment
          key={entry.id}
          entry={entry}
          isSelected={entry.name === selected}
          onPress={() => choose(entry.name)}
        />
      ))}
      {isAdding && <CustomModalContainer onPress={add} onClose={() => setIsAdding(false)} />}
    </ScrollView>
  );
}

interface EnvironmentProps {
  entry: EnvironmentEntry;
  isSelected: boolean;
  onPress: () => void;
}

function Environment({ entry: { name, baseUrl, dateTime }, isSelected, onPress }: EnvironmentProps) {
  const plainStyle = dateTime ? commonStyles.customEnvironment : commonStyles.environment;
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={isSelected}
      style={isSelected ? commonStyles.selectedEnvironment : plainStyle}
      onPress={onPress}
    >
      <Text style={commonStyles.bold}>{name.toUpperCase()}</Text>
      <Text style={commonStyles.text}>{baseUrl}</Text>
      {dateTime !== '' && <Text style={commonStyles.created}>{`Custom created at ${dateTime}`}</Text>}
    </Pressable>
  );
}
