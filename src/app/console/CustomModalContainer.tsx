import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { showAlert } from '#/platform/alert';
import { ConsoleModal } from './ConsoleModal';
import { commonStyles } from './commonStyles';
import { t } from './strings';
import { WideButton } from './WideButton';

interface CustomModalContainerProps {
  onPress: (url: string, type: string) => void;
  onClose: () => void;
}

/** Asks for the name and URL of another bank environment. */
export function CustomModalContainer({ onPress, onClose }: CustomModalContainerProps) {
  const [type, setType] = useState('');
  const [url, setUrl] = useState('');
  const preserve = () => {
    if (!type || !url) {
      showAlert('Plenvia', t('bothFieldsRequired'), [
        { text: t('ok') },
        { text: t('notNeeded'), onPress: onClose },
      ]);
      return;
    }
    onPress(url, type);
    onClose();
  };
  return (
    <ConsoleModal onClose={onClose}>
      <View style={commonStyles.dimmed}>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} accessible={false} tabIndex={-1} />
        <View style={commonStyles.dialog}>
          <Text style={commonStyles.bold}>{t('pleaseSpecifyTypeAndEnterURL')}</Text>
          <Field label={t('pleaseSpecifyTypeOfURL')} value={type} onChange={setType} />
          <Field label={t('pleaseEnterURL')} value={url} onChange={setUrl} />
          <WideButton title="Preserve Environment" onPress={preserve} />
        </View>
      </View>
    </ConsoleModal>
  );
}

const Field = ({
  label,
  value,
  onChange,
}: {
  label: string;
  value: string;
  onChange: (text: string) => void;
}) => (
  <TextInput
    style={commonStyles.field}
    placeholder={label}
    aria-label={label}
    value={value}
    onChangeText={onChange}
    autoCorrect={false}
    autoCapitalize="none"
  />
);
