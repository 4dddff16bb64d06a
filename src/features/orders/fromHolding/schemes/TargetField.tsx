import { useRef, useState } from 'react';
import type { FolioHolding } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { DropDownControl } from '#/components/global/fields/DropDownControl';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { type SchemeChoice, SelectSchemeModal } from './SelectSchemeModal';
import { schemeName, type TargetKind } from './search';
import { loadTarget, type Target } from './target';

interface TargetFieldProps {
  kind: TargetKind;
  label: string;
  placeholder: string;
  holding: FolioHolding;
  target?: Target;
  onChange: (target: Target) => void;
  onOpen: () => void;
  pageName: string;
}

/** The scheme that a holding is moved to. A press opens the choice. */
export function TargetField({
  kind,
  label,
  placeholder,
  holding,
  target,
  onChange,
  onOpen,
  pageName,
}: TargetFieldProps) {
  const { handlePageLoadEvent } = useHandleAdobeEvents(pageName + analyticsKeys.pages.Select_To_Scheme);
  const [isChoosing, setIsChoosing] = useState(false);
  const loadingChoice = useRef<SchemeChoice>(undefined);
  const open = () => {
    onOpen();
    handlePageLoadEvent();
    setIsChoosing(true);
  };
  const close = () => {
    // A choice that is still loading is cancelled.
    loadingChoice.current = undefined;
    setIsChoosing(false);
  };
  const select = async (choice: SchemeChoice) => {
    loadingChoice.current = choice;
    const chosen = await loadTarget(kind, choice);
    if (!chosen || loadingChoice.current !== choice) return;
    onChange(chosen);
    close();
  };
  return (
    <Box {...testID(`${testIds.switchFlow.select_to_scheme_input}wrap`)}>
      <DropDownControl
        label={label}
        name={placeholder}
        value={target && schemeName(target.scheme)}
        onPress={open}
        testIdKey={`${testIds.switchFlow.select_to_scheme_input}click_element`}
      />
      <LazyMount isOpen={isChoosing}>
        {() => (
          <SelectSchemeModal
            kind={kind}
            holding={holding}
            choice={target}
            isVisible={isChoosing}
            onClose={close}
            onSelect={select}
            pageNameProp={pageName}
          />
        )}
      </LazyMount>
    </Box>
  );
}
