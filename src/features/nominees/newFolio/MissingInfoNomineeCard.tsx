/*
 * Shows a nominee as a collapsible card: the header tells whether details are still missing, and
 * the body has the fields to enter them. Values, problems and the expanded state belong to the
 * parent; an edit goes up through onChange and comes back as new props. The only state kept here
 * is which fields have been touched, which decides whether an error is shown yet. It lives in the
 * body, so collapsing the card discards it, while the entered values stay with the parent.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { isMinor } from '#/bank/nominees/rules';
import { Box } from '#/components/global/Box';
import { CollapsibleArrow } from '#/components/global/buttons/CollapsibleHeading';
import { TextInputField } from '#/components/global/fields/TextInputField';
import { CustomSeprator } from '#/components/global/layout/separators';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { mobileNumberIn, withoutSpaces } from '#/components/global/text/strings';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { minorRelation_MF } from '#/core/constants';
import { ResidentCard } from '../form/ResidentCard';
import {
  hasValidEmail,
  hasValidMobile,
  type MissingDetails,
  type NomineeCard,
  needsGuardianPan,
  type Problems,
} from './missingDetails';

const ids = testIds.updateNomineeForNewFolioKey;
/**
 * Used without the card's index, unlike the ids above.
 */
const fieldIds = testIds.nomineeKeys;

interface MissingInfoNomineeCardProps extends NomineeCard {
  /**
   * Serves only to tell the cards' test ids apart.
   */
  index: number;
  /**
   * A field without a problem must be left out, not set to undefined, because the header counts
   * the keys: `{ email: undefined }` would still show the card as incomplete.
   */
  problems: Problems;
  /** Also shows errors for fields that haven't been touched. */
  showsAllProblems: boolean;
  /**
   * The card never changes this itself; a press on the header only calls onToggle.
   */
  isExpanded: boolean;
  onToggle: () => void;
  /**
   * Gets only the fields that changed, such as `{ email }`, so the parent has to merge them into
   * the details it holds.
   */
  onChange: (part: Partial<MissingDetails>) => void;
  onPressInfoIcon: () => void;
}

/** A nominee, with fields for the missing details. */
export function MissingInfoNomineeCard({ index, ...card }: MissingInfoNomineeCardProps) {
  const { t } = useTranslation();
  // `card` holds all props but the index, so it can be passed on whole to Fields.
  const { nominee, problems, isExpanded, onToggle } = card;
  // Gives props to spread on an element. FormStatus and Fields get the plain string instead, since
  // they call testID themselves.
  const idOf = (key: keyof typeof ids) => testID(`${ids[key]}_${index}`);
  // The percentage is wrapped in Boolean because `0 && …` would yield the number 0, and React
  // Native fails on text outside a Text component. With a share of 0 or none, both the dot and the
  // percentage are left out.
  return (
    <Box style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={onToggle}
        style={styles.header}
        {...idOf('update_nominee_user_card')}
      >
        {isMinor(nominee) && (
          <Text
            variant="text12M"
            color="primaryText"
            style={styles.minor}
            {...idOf('update_nominee_card_nominee_status')}
          >
            {t('nominee_update.nomninee_minor_status')}
          </Text>
        )}
        <Box flexDirection="row" justifyContent="space-between" alignItems="center" gap={12}>
          <Text
            variant="text16SB"
            color="primaryText"
            flexShrink={1}
            {...idOf('update_nominee_card_nominee_name')}
          >
            {nominee.name}
          </Text>
          <Box {...idOf('update_nominee_card_toggle')}>
            <CollapsibleArrow isOpen={isExpanded} />
          </Box>
        </Box>
        <Box flexDirection="row" alignItems="center" gap={8}>
          <Text variant="text12" color="greyText" {...idOf('update_nominee_card_nominee_releation')}>
            {nominee.relationshipName}
          </Text>
          {Boolean(nominee.percentage) && (
            <>
              <Box style={styles.dot} />
              <Text
                variant="text12"
                color="greyText"
                {...idOf('update_nominee_card_nominee_holding_percentage')}
              >
                {nominee.percentage}% {t('nominee_update.holding_share')}
              </Text>
            </>
          )}
        </Box>
        <FormStatus
          isComplete={Object.keys(problems).length === 0}
          testId={`${ids.update_nominee_card_nominee_missing_details}_${index}`}
        />
      </TouchableOpacity>
      {isExpanded && <Fields {...card} contactId={`${ids.update_nominee_card_contact_details}_${index}`} />}
    </Box>
  );
}

/**
 * Completeness doesn't depend on what has been touched, so the header can report missing details
 * while the fields below show no error yet.
 */
function FormStatus({ isComplete, testId }: { isComplete: boolean; testId: string }) {
  const { t } = useTranslation();
  return (
    <Box
      backgroundColor={isComplete ? 'successStatusColor' : 'goldenLight'}
      style={styles.status}
      {...testID(testId)}
    >
      {isComplete && <FontIcon name="check" size={12} color={colors.shellBrown} />}
      <Text variant="text12M" color={isComplete ? 'shellBrown' : 'yellow_800'}>
        {t(
          isComplete
            ? 'nominee_update.required_details_provided'
            : 'nominee_update.please_provide_missing_detials',
        )}
      </Text>
    </Box>
  );
}

interface FieldsProps extends Omit<MissingInfoNomineeCardProps, 'index'> {
  contactId: string;
}

/**
 * Whether the email and mobile number can be edited depends on the nominee, not on the details
 * being entered. A valid value on record is locked, but a field doesn't lock itself as soon as the
 * customer has typed a valid one.
 */
function Fields({
  nominee,
  details,
  problems,
  showsAllProblems,
  onChange,
  onPressInfoIcon,
  contactId,
}: FieldsProps) {
  const { t } = useTranslation();
  // True after typing, false after a change that wasn't typed, and absent before any change.
  const [touched, setTouched] = useState<Partial<Record<keyof MissingDetails, boolean>>>({});
  // Marks the changed fields and keeps the other marks. After `change({ email })`, `change({
  // identity }, false)` leaves `{ email: true, identity: false }`, so an identity that was changed
  // without typing doesn't show its error at once. If isTyped is left out, the change counts as
  // typed.
  const change = (part: Partial<MissingDetails>, isTyped = true) => {
    setTouched({ ...touched, ...Object.fromEntries(Object.keys(part).map(field => [field, isTyped])) });
    onChange(part);
  };
  // Problems are text keys and are translated only here. With a problem for the email, an
  // untouched field shows nothing; the first typed character or showsAllProblems brings the
  // message up.
  const problemOf = (field: keyof MissingDetails) => {
    const problem = problems[field];
    return problem && (touched[field] || showsAllProblems) ? t(problem) : undefined;
  };
  // Undefined if the id isn't in the list. The line with the guardian's name filters out empty
  // parts, so no separator is left dangling when the name or the relation is missing.
  const guardianRelation = minorRelation_MF.find(({ id }) => id === nominee.guardianRelationship)?.name;
  return (
    <Box padding="spacing16" paddingTop="spacing0">
      <CustomSeprator />
      <Box gap={20}>
        <Text variant="text16SB" color="primaryText" {...testID(contactId)}>
          {t('auth.contact_details')}
        </Text>
        <TextInputField
          label={t('common.email_id')}
          value={details.email}
          onChangeText={email => change({ email })}
          editable={!hasValidEmail(nominee)}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={120}
          errMsg={problemOf('email')}
          testId={fieldIds.required_emailid_field}
          errorMsgKey={fieldIds.required_emailid_field}
        />
        <TextInputField
          label={t('common.contactNumber')}
          value={details.contactNumber}
          onChangeText={contactNumber => change({ contactNumber })}
          editable={!hasValidMobile(nominee)}
          keyboardType="number-pad"
          read={mobileNumberIn}
          maxLength={10}
          errMsg={problemOf('contactNumber')}
          testId={fieldIds.required_mobile_number_field}
          errorMsgKey={fieldIds.required_mobile_number_field}
        />
      </Box>
      <CustomSeprator />
      <ResidentCard
        value={details.identity}
        onChange={(identity, isTyped) => change({ identity }, isTyped)}
        errMsg={problemOf('identity')}
        onPressInfoIcon={onPressInfoIcon}
      />
      {needsGuardianPan(nominee) && (
        <Box gap={12} marginTop="spacing24">
          <Text variant="text16SB" color="primaryText">
            {t('common.guardian_details')}
          </Text>
          <Text variant="text14" color="greyText">
            {[nominee.guardianName, guardianRelation].filter(Boolean).join(' | ')}
          </Text>
          <TextInputField
            label={t('common.guardian_pan')}
            value={details.guardianPan}
            onChangeText={guardianPan => change({ guardianPan })}
            autoCapitalize="characters"
            autoCorrect={false}
            read={withoutSpaces}
            maxLength={10}
            errMsg={problemOf('guardianPan')}
            testId="guard_pan"
            errorMsgKey={fieldIds.required_guardian_pan_field}
          />
        </Box>
      )}
    </Box>
  );
}

/**
 * The card hides its overflow so that its children don't stick out of the rounded corners. The
 * dot's radius is half its width of 4, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: spacing.spacing16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightGrayBorder,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.whiteText,
  },
  header: { padding: spacing.spacing16, gap: spacing.spacing8 },
  minor: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: spacing.spacing8,
    paddingVertical: spacing.spacing4,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.light_purple,
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.greyText },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing8,
    padding: spacing.spacing8,
    borderRadius: borderRadii.radius8,
  },
});
