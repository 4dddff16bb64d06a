import { useState } from 'react';
import { cacheService, localAuthKeys } from '#/core/cache';

/** Whom the phone greets. A name kept when the MPIN was set again wins over the one that the bank gave. */
export function useGreeting() {
  const [greeting, setGreeting] = useState<{ name?: string | null; gender?: number | null }>({});
  const refresh = async () =>
    setGreeting({
      name:
        (await cacheService.get<string>(localAuthKeys.user_name)) ??
        (await cacheService.get<string>(localAuthKeys.shortName)),
      gender: await cacheService.get<number>(localAuthKeys.gender),
    });
  return { greeting, refresh };
}
