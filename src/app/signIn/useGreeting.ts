import { useState } from 'react';
import { cacheService, localAuthKeys } from '#/core/cache';
import { number, string } from '#/core/schema';

/**
 * The customer whom the sign-in page greets. A name that was stored when the MPIN was reset takes precedence over the
 * bank's.
 */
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
