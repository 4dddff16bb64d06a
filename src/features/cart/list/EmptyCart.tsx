import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Message } from '#/components/global/notices/Message';
import { useStore } from '#/core/store';
import { EmptyCartIcon } from '#/icons';

export function EmptyCart({ handleAddScheme }: { handleAddScheme: () => void }) {
  const { t } = useTranslation();
  // Removes the notes about moved SIPs. They don't concern the next cart.
  useEffect(() => useStore.getState().setAddDateAndId([]), []);
  const lines = (text: string) => text.replace(/\n +/g, '\n');
  return (
    <Box flex={1}>
      <Box flex={1} alignItems="center" justifyContent="center" padding="spacing20">
        <Message
          picture={<EmptyCartIcon />}
          title={lines(t('diy.your_investment_cart_is_empty'))}
          text={lines(t('diy.looks_like_you_havent_added_any_mutual_fund'))}
        />
      </Box>
      <Box paddingHorizontal="pageSpacing">
        <Button size="large" label={t('common.add_schemes_plus')} onPress={handleAddScheme} />
      </Box>
    </Box>
  );
}
