/** What people ask, with answers of every kind. */
export const questions = [
  {
    question: 'Where are my snapshots kept?',
    answer: '<p>In the cloud, for as long as your plan says.</p>',
  },
  {
    question: 'What does the AI find in them?',
    answer:
      '<p>People, pets, vehicles and packages.</p><img width="1200" height="900" src="https://pictures.standin.test/preview.png"><p>It marks each snapshot with what is on it.</p>',
  },
  // A page of the cloud's may hold what must not run.
  {
    question: 'Can I read this without a script?',
    answer: "<p>You can.</p><script>document.body.textContent = 'Hijacked'</script>",
  },
  { question: 'Is there a question that nobody has answered yet, however long it has stood here?' },
  {
    question: 'What happens to my snapshots when a plan ends?',
    answer: `<p>${'They stay where they are until the days are over for which your plan keeps them. '.repeat(12)}</p>`,
  },
];
