import { useLayoutEffect, useState } from 'react'

/** An address under which the browser shows a file of this phone. */
export function useFileAddress(file?: File) {
  const [address, setAddress] = useState<string>()
  useLayoutEffect(() => {
    if (!file) return setAddress(undefined)
    const fresh = URL.createObjectURL(file)
    setAddress(fresh)
    return () => URL.revokeObjectURL(fresh)
  }, [file])
  return address
}
