using SaveSoak;

// From the project's folder: dotnet run --project bench/SaveSoak -c Release [-- ROUNDS [SEED]]
if (args is ["save", string savesFolder]) Saver.Run(savesFolder);
if (args is ["play", string gameFolder]) Runner.Run(gameFolder);
int rounds = args.Length > 0 ? int.Parse(args[0], CultureInfo.InvariantCulture) : 200;
int seed = args.Length > 1 ? int.Parse(args[1], CultureInfo.InvariantCulture) : Environment.TickCount;
int faults = new Soak("save", seed) { LongestLifeMs = 60, LongestStartMs = 400 }.Run(rounds);
return faults + new Soak("play", seed) { LongestLifeMs = 3000, LongestStartMs = 3000 }.Run(rounds / 20);
