using Raylib_cs;

// dotnet run --project bench/Window -c Release [-- NAME ...]
int code = Measurements.Run(args);
if (Raylib.IsWindowReady()) Raylib.CloseWindow();
return code;
