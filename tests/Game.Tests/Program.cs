// Started as a program of its own by ./test, and by tests that need one: to be killed, or with nothing warm.
using Fenholt.Tests;

switch (args)
{
    case ["test", var taken]: new SharedRun(taken).Run(); break;
    case ["save", var folder]: SavingProgram.Run(folder); break;
    case ["start", var folder]: Console.WriteLine(StartingTime.Measure(folder)); break;
    case ["play", var folder, var start]: PlayingProgram.Run(folder, int.Parse(start)); break;
    case ["damage", var part, var parts]: DamagedSaves.Run(int.Parse(part), int.Parse(parts)); break;
    case ["load", var folder]: Console.WriteLine(LoadingTime.Measure(folder)); break;
}
