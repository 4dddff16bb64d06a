import { useEffect, useState } from 'react';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import { cacheService, localAuthKeys } from '#/core/cache';
import { flag } from '#/core/records';
import { isBirthdayToday } from '../greeting';
import { BirthdayGreetingModal } from './BirthdayGreetingModal';

/** Greets the customer once on their birthday, at the first visit to the dashboard. */
export function BirthdayGreeting({ birthDate }: { birthDate?: string }) {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const isBirthday = isBirthdayToday(birthDate);
    cacheService.get(localAuthKeys.isBirthdayGreetingShown, flag).then(isShown => {
      if (isBirthday && !isShown) setIsOpen(true);
      if (isBirthday !== Boolean(isShown))
        cacheService.set(localAuthKeys.isBirthdayGreetingShown, isBirthday);
    });
  }, [birthDate]);
  return (
    <WhenOpened isOpen={isOpen}>
      {() => <BirthdayGreetingModal visible={isOpen} onClose={() => setIsOpen(false)} />}
    </WhenOpened>
  );
}
