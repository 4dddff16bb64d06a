import { useState } from 'react';
import { cacheService, localAuthKeys } from '#/core/cache';
import { number, string } from '#/core/schema';

/** The name that the sign-in page greets. One that was stored when the MPIN was reset wins over the bank's. */
export function useGreeting() {
  const [greeting, setGreeting] = useState<{ name?: string | null; gender?: number | null }>({});
  const refresh = async () =>
    setGreeting({
      name:
        (await cacheService.get(localAuthKeys.user_name, string)) ??
        (await cacheService.get(localAuthKeys.shortName, string)),
      gender: await cacheService.get(localAuthKeys.gender, number),
    });
  return { greeting, refresh };
}
