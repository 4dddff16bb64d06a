import { useRef, useState } from 'react';
import {
  type Control,
  Controller,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
} from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import {
  type FlatListInstance,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useOnMount } from '#/core/hooks/useOnMount';
import { retryAllFailed, useActiveQueriesState } from '#/core/query/query';
import { matches } from '#/core/validation/checks';
import { dismissKeyboardOnScroll } from '#/platform/keyboard';
import { FlatList } from '#/platform/lists';
import { Box } from '../Box';
import { QueryGate } from '../notices/QueryGate';
import { BottomSheetModal } from '../sheets/BottomSheetModal';
import { SwipeableModal } from '../sheets/SwipeableModal';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import type { ColorName } from '../theme/colors';
import { scaleByWidth } from '../theme/scale';
import { spacing } from '../theme/spacing';
import { CustomSearchInput } from './CustomSearchInput';
import { FieldFrame, FieldLabel, SelectArrow } from './FieldFrame';
import { RadioButton } from './RadioButton';
import { EMPTY_BORDER } from './textFieldStyle';

interface SelectProps<Item extends object, Key extends keyof Item> {
  label: string;
  data: readonly Item[];
  /** The property of an item that is displayed. */
  labelKey: keyof Item;
  /** The property of an item that is its value. */
  valueKey: Key;
  value?: Item[Key] | null;
  onSelect?: (value: NonNullable<Item[Key]>) => void;
  errMsg?: string;
  errorMsgKey?: string;
  disabled?: boolean;
  searchable?: boolean;
  /** The list opens in the tall sheet. */
  isBottomSheet?: boolean;
  testIdKey?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

interface DropDownProps<Item extends object, Key extends keyof Item, Form extends FieldValues>
  extends SelectProps<Item, Key> {
  /** The form of the field, and the field's name in it. */
  control?: Control<Form>;
  name?: FieldPath<Form>;
  rules?: RegisterOptions<Form>;
  defaultValue?: Item[Key];
  onChangeCallback?: (value: NonNullable<Item[Key]>) => void;
}

/** A select field. With `control`, it belongs to a form. Otherwise the caller manages its value. */
export default function DropDown<
  Item extends object,
  Key extends keyof Item,
  Form extends FieldValues = FieldValues,
>({ control, name, rules, defaultValue, onChangeCallback, ...select }: DropDownProps<Item, Key, Form>) {
  if (!control || !name) return <Select {...select} />;
  return (
    <Controller
      control={control}
      name={name}
      rules={rules}
      defaultValue={defaultValue as never}
      render={({ field, fieldState }) => (
        <Select
          {...select}
          value={field.value}
          onSelect={value => {
            field.onChange(value);
            if (String(value) !== String(field.value)) onChangeCallback?.(value);
          }}
          errMsg={select.errMsg ?? fieldState.error?.message}
        />
      )}
    />
  );
}

const textOf = <Item extends object>(item: Item | undefined, key: keyof Item) => String(item?.[key] ?? '');

function Select<Item extends object, Key extends keyof Item>({
  label,
  data,
  labelKey,
  valueKey,
  value,
  onSelect,
  errMsg,
  errorMsgKey,
  disabled = false,
  searchable = false,
  isBottomSheet = false,
  testIdKey,
  containerStyle,
  labelStyle,
}: SelectProps<Item, Key>) {
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');

  const filled = value !== undefined && value !== null && value !== '';
  const chosen = filled ? data.find(item => item[valueKey] === value) : undefined;
  // Items without a name can't be chosen.
  const namedItems = data.filter(item => textOf(item, labelKey) !== '');
  const frameColor: ColorName = filled && !disabled ? 'grayBlack' : EMPTY_BORDER;

  const dismiss = () => {
    setSearch('');
    setIsOpen(false);
  };
  const choose = (item: Item) => {
    const picked = item[valueKey];
    if (picked !== undefined && picked !== null) onSelect?.(picked);
    if (isBottomSheet) dismiss();
    else setIsOpen(false);
  };

  const list = (
    <Box style={[styles.sheet, isBottomSheet && styles.tallSheet]}>
      <Text variant="text20SB" marginBottom="spacing16">
        {label}
      </Text>
      {searchable && (
        <CustomSearchInput searchText={search} handleChange={setSearch} handleClear={() => setSearch('')} />
      )}
      <Choices
        key={search ? 'found' : 'all'}
        // Scrolls to the chosen item, with one more above it. The results of a search start at the top.
        firstVisible={chosen && !search ? Math.max(0, namedItems.indexOf(chosen) - 1) : 0}
        items={namedItems.filter(item => matches(textOf(item, labelKey), search))}
        isListEmpty={data.length === 0}
        labelKey={labelKey}
        valueKey={valueKey}
        chosen={chosen}
        onChoose={choose}
      />
    </Box>
  );

  return (
    <>
      <FieldFrame
        errMsg={errMsg}
        errorMsgKey={errorMsgKey}
        name={label}
        style={containerStyle}
        borderColor={errMsg ? 'balanceRedColor' : frameColor}
        label={
          filled && (
            <FieldLabel variant="text12M" color="primaryText" style={labelStyle}>
              {label}
            </FieldLabel>
          )
        }
        boxStyle={disabled && styles.disabled}
        touch={{
          accessibilityRole: 'combobox',
          'aria-expanded': isOpen,
          // A screen reader needs the field's name as well as the choice.
          accessibilityLabel: filled ? `${label}, ${textOf(chosen, labelKey)}` : label,
          disabled,
          onPress: () => setIsOpen(true),
          ...testID(testIdKey ?? `${testIds.commonKeys.drop_down_label}_${label}`),
        }}
      >
        <Text variant="text16M" color={filled ? 'primaryText' : 'greyText'} numberOfLines={1} flex={1}>
          {filled ? textOf(chosen, labelKey) : label}
        </Text>
        <SelectArrow color={filled ? 'primaryText' : 'greyText'} />
      </FieldFrame>
      {isBottomSheet ? (
        <BottomSheetModal visible={isOpen} snapPoints={['90%']} onDismiss={dismiss}>
          {list}
        </BottomSheetModal>
      ) : (
        <SwipeableModal
          halfHeight
          isKeyboardViewRequired={false}
          height="100%"
          isVisible={isOpen}
          onBackdropPress={dismiss}
          onSwipeComplete={dismiss}
          handleBackButton={dismiss}
        >
          {list}
        </SwipeableModal>
      )}
    </>
  );
}

interface ChoicesProps<Item extends object>
  extends Pick<SelectProps<Item, keyof Item>, 'labelKey' | 'valueKey'> {
  items: Item[];
  /** The list was empty even without a search. */
  isListEmpty: boolean;
  chosen?: Item;
  firstVisible: number;
  onChoose: (item: Item) => void;
}

function Choices<Item extends object>({
  items,
  isListEmpty,
  labelKey,
  valueKey,
  chosen,
  firstVisible,
  onChoose,
}: ChoicesProps<Item>) {
  const list = useRef<FlatListInstance>(null);
  // With `initialScrollIndex`, a list that is too short to scroll would never render the rows above that one.
  useOnMount(() => list.current?.scrollToOffset({ offset: firstVisible * ROW_HEIGHT, animated: false }));
  return (
    <FlatList
      ref={list}
      data={items}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
      keyExtractor={item => textOf(item, valueKey)}
      renderItem={({ item }) => (
        <RadioButton
          isChecked={item === chosen}
          label={textOf(item, labelKey)}
          radioBtnKey={textOf(item, labelKey)}
          onPress={() => onChoose(item)}
          containerStyle={styles.choice}
        />
      )}
      ListEmptyComponent={<NoChoice isListEmpty={isListEmpty} />}
      {...dismissKeyboardOnScroll}
      style={styles.list}
    />
  );
}

/** The bank's list may still be loading. */
function NoChoice({ isListEmpty }: { isListEmpty: boolean }) {
  const { t } = useTranslation();
  const queriesState = useActiveQueriesState();
  if (isListEmpty && queriesState !== 'loaded') {
    return (
      <QueryGate isSmall queries={[{ isFailing: queriesState === 'failing', tryAgain: retryAllFailed }]} />
    );
  }
  return (
    <Text variant="text14" color="greyText" textAlign="center" marginTop="spacing30">
      {t('common.no_data_found')}
    </Text>
  );
}

/** Room for two lines of text, and easy to tap. */
const ROW_HEIGHT = scaleByWidth(48);

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  sheet: { flex: 1 },
  tallSheet: { paddingTop: spacing.spacing30, paddingHorizontal: spacing.spacing20 },
  list: { flex: 1, marginTop: spacing.spacing10 },
  choice: { height: ROW_HEIGHT, justifyContent: 'center' },
});
