/** What a bank writes on its page where its app takes over. */
export const handOver = /Your Mobile no\. is not registered|Payment Request is sent to K&nbsp;PLUS\./;
