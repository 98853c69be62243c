import { makeAutoObservable } from 'mobx'
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'

/** Returns what is wrong with a text, or nothing. */
export type Validator = (text: string) => string | null | undefined

interface Checked {
  check(): boolean
  focus(): void
}

/** Checks the fields of one form: each shows its fault under itself, and the first faulty one takes the focus. */
export class FormKey {
  readonly fields = new Set<Checked>()
  /** What stood in the fields that hold something else now, because it was typed there. */
  readonly typed = new Map<string, string>()
  /** How many parts of the record are still on their way. */
  waiting = 0

  constructor() {
    makeAutoObservable(this, { fields: false, typed: false })
  }
  wait(more: 1 | -1) {
    this.waiting += more
  }
  type(field: string, before: string, text: string) {
    const first = this.typed.get(field) ?? before
    first === text ? this.typed.delete(field) : this.typed.set(field, first)
  }
  validate() {
    const faulty = [...this.fields].filter(field => !field.check())
    faulty[0]?.focus()
    return !faulty.length
  }
}

const FormContext = createContext<{ formKey: FormKey | null; isReadOnly?: boolean }>({ formKey: null })
/** `isReadOnly`: all its fields and pictures only show what they hold. */
export const Form = (props: { formKey: FormKey; isReadOnly?: boolean; children: ReactNode }) => (
  <FormContext value={props}>{props.children}</FormContext>
)
/** A part of a form that can't be changed, or that can again. */
export const ReadOnly = ({ isReadOnly = true, children }: { isReadOnly?: boolean; children: ReactNode }) => (
  <FormContext value={{ ...use(FormContext), isReadOnly }}>{children}</FormContext>
)
export const useReadOnly = () => !!use(FormContext).isReadOnly

/** Holds the button of the form back while something that belongs to the record is on its way, such as a picture. */
export function useWaiting(isWaiting: boolean) {
  const { formKey } = use(FormContext)
  useEffect(() => {
    if (!formKey || !isWaiting) return
    formKey.wait(1)
    return () => formKey.wait(-1)
  }, [formKey, isWaiting])
}

/** For a field to tell its form what is typed. */
export function useTyping() {
  const { formKey } = use(FormContext)
  return (...how: Parameters<FormKey['type']>) => formKey?.type(...how)
}

/** Takes part in the checks of the form; `focus` of the first one that finds a fault is called. */
export function useChecked(checked: Checked | undefined) {
  const { formKey } = use(FormContext)
  const latest = useRef(checked)
  latest.current = checked
  useEffect(() => {
    if (!formKey || !checked) return
    const field = { check: () => latest.current!.check(), focus: () => latest.current!.focus() }
    formKey.fields.add(field)
    return () => void formKey.fields.delete(field)
  }, [formKey, !checked])
}

/** The fault of a field, from its form's first check on, or from the first change where `live`. */
export function useFault(text: string, validator: Validator | undefined, focus: () => void, live = false, toast?: string) {
  const [asked, setAsked] = useState(false)
  const first = useRef(text)
  const fault = validator?.(text) ?? undefined
  const check = () => {
    setAsked(true)
    if (fault && toast) LumoAlert.showError(toast)
    return !fault
  }
  useChecked(validator && { check, focus })
  return asked || (live && text !== first.current) ? fault : undefined
}
