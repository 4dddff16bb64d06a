import { HTTPException } from 'hono/http-exception';

/** Further details of a refusal. Screens check `systemcode`. */
export interface RefusalDetails {
  systemcode?: number;
  OTPVerificationCount?: number;
  cartItems?: unknown[];
}

/** Ends the call with the error body that the app reads. */
export function refuse(status: number, message: string, extra: RefusalDetails = {}): never {
  const body = JSON.stringify({ error: { message, statusCode: status, extra } });
  const headers = { 'content-type': 'application/json' };
  throw new HTTPException(status as 400, { res: new Response(body, { status, headers }) });
}
