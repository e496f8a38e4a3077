export default '<svg viewBox="0 0 148 102"><path fill="var(--paper, #FFFFFF)" d="M0 0h12v3h-9v9h-3zM148 0h-12v3h9v9h3zM148 102h-12v-3h9v-9h3zM0 102h12v-3h-9v-9h-3z"/></svg>';
