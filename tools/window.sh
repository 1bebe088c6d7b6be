# For scripts that play the game in a window of its own, with real keys and clicks: to be sourced where "$log" and $pictures are set.

data=$(mktemp -d)
# The window takes nine tenths of it: one pixel for each unit of the interface.
Xvfb -displayfd 4 -screen 0 800x1422x24 4>"$data/display" 2>/dev/null &
screen=$!
game=
trap 'kill $game $screen 2>/dev/null; rm -rf "$data"' EXIT
until [ -s "$data/display" ]; do kill -0 $screen; sleep 0.1; done
DISPLAY=:$(<"$data/display")
export DISPLAY

start() {
  seen=0
  : >"$log"
  XDG_DATA_HOME=$data/save dotnet artifacts/game/Fenwold.dll >>"$log" 2>&1 &
  game=$!
}

fail() {
  picture stuck || true
  tail -n 30 "$log" >&2
  echo "$1" >&2
  exit 1
}

# What the log says from here on: until "text" seconds.
until_told() {
  local i line
  for ((i = 0; i < ${2:-60} * 5; i++)); do
    line=$(tail -n +$((seen + 1)) "$log" | grep -nm1 -e "$1" | cut -d: -f1 || true)
    if [ -n "$line" ]; then seen=$((seen + line)); return; fi
    kill -0 $game 2>/dev/null || fail "The game ended while it should tell: $1"
    sleep 0.2
  done
  fail "The game never told: $1"
}
opens() { until_told "PanelInstantiated UiCanvas_$1\$" "${2:-60}"; sleep 1; }

picture() { import -window root -crop 720x1280+40+71 +repage "$pictures/$1.png"; }

# In units of the interface, from the upper left.
click() {
  xdotool mousemove $((40 + $1)) $((71 + $2))
  sleep 0.1
  xdotool mousedown 1 sleep 0.25 mouseup 1
  sleep 0.6
}
# From there, in some steps.
swipe() {
  xdotool mousemove $((40 + $1)) $((71 + $2)) mousedown 1
  for _ in 1 2 3 4 5; do xdotool sleep 0.04 mousemove_relative -- "$3" "$4"; done
  xdotool sleep 0.04 mouseup 1
}
press() { xdotool keydown "$1" sleep 0.1 keyup "$1"; }

end() {
  kill "$game"
  wait "$game" || fail "The game did not end well."
  ! grep -E '^[0-9:.]+ error: ' "$log" || fail "The game had errors."
}

# A new player is asked his age and told the story. Pictures are taken of that.
begin_anew() {
  start
  opens AgeGate
  click 300 586
  picture 01-age
  click 360 915
  picture 02-consent
  click 360 840
  opens IntroComic
  for _ in 1 2 3; do click 360 600; done
  picture 03-comic
  click 360 600
}
