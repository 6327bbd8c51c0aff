import { createContext, useContext, useState, type Context, type ReactNode } from 'react';

import type { ClassCodeInfo } from '@/api/mypage';

/** No class yet. */
export const _info: Partial<ClassCodeInfo> = {};

type Registration = { info: Partial<ClassCodeInfo>; setInfo: (info: Partial<ClassCodeInfo>) => void };

/** Passes the class that the first step has found to the second. */
export const ClassRegisterContext = createContext<Registration>({ info: _info, setInfo: () => undefined });
export const useClassRegister = () => useContext(ClassRegisterContext);

type ProviderProps = { Context?: Context<Registration>; children: ReactNode };

export function ClassRegisterProvider({ Context = ClassRegisterContext, children }: ProviderProps) {
  const [info, setInfo] = useState(_info);
  return <Context value={{ info, setInfo }}>{children}</Context>;
}
