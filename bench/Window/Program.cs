using Raylib_cs;

// dotnet run --project bench/Window -c Release [-- NAME ...]
Raylib.SetConfigFlags(ConfigFlags.Msaa4xHint);
Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
Raylib.InitWindow(720, 1280, "Fenwold");
int code = Measurements.Run(args);
Raylib.CloseWindow();
return code;
