import { useState } from 'react';
import { cacheService, localAuthKeys } from '#/core/cache';
import { number, text } from '#/core/records';

/** Whom the phone greets. A name kept when the MPIN was set again wins over the one that the bank gave. */
export function useGreeting() {
  const [greeting, setGreeting] = useState<{ name?: string | null; gender?: number | null }>({});
  const refresh = async () =>
    setGreeting({
      name:
        (await cacheService.get(localAuthKeys.user_name, text)) ??
        (await cacheService.get(localAuthKeys.shortName, text)),
      gender: await cacheService.get(localAuthKeys.gender, number),
    });
  return { greeting, refresh };
}
