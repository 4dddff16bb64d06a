import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { showAlert } from '#/platform/alert';
import { ConsoleModal } from './ConsoleModal';
import { commonStyles } from './commonStyles';
import { WideButton } from './WideButton';

const WARNING =
  "Are you sure you want to save the changes?\n\nPlease note that if you proceed, you won't be able to return to the application without manually restarting it. \n\nOtherwise, the app may behave incorrectly.\n\nDo you want to proceed?";

interface CustomAlertProps {
  title: string;
  initialValue: string;
  onCancel: () => void;
  onSave: (text: string) => void;
}

/** A prompt for a text. If the text was changed, the tester has to confirm before it is saved. */
export function CustomAlert({ title, initialValue, onCancel, onSave }: CustomAlertProps) {
  const [text, setText] = useState(initialValue);
  const save = () => {
    if (text === initialValue) return onSave(text);
    showAlert('Confirm Save', WARNING, [{ text: 'Cancel' }, { text: 'OK', onPress: () => onSave(text) }]);
  };
  return (
    <ConsoleModal onClose={onCancel}>
      <View style={commonStyles.dimmed}>
        <View style={commonStyles.dialog}>
          <Text style={commonStyles.bold}>{title}</Text>
          <TextInput
            style={[commonStyles.field, commonStyles.valueField]}
            aria-label={title}
            value={text}
            onChangeText={setText}
            multiline
            autoFocus
            selectTextOnFocus
            autoCorrect={false}
            autoCapitalize="none"
          />
          <View style={commonStyles.row}>
            <WideButton title="Cancel" style={[commonStyles.fill, commonStyles.openBar]} onPress={onCancel} />
            <WideButton title="Save" style={commonStyles.fill} onPress={save} />
          </View>
        </View>
      </View>
    </ConsoleModal>
  );
}
